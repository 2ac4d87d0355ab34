/*
 * Draws a named icon, kept as a single path, as lines in the caller's colour.
 */
import { Path } from 'react-native-svg';
import { type LineDrawingName, lineDrawings } from '#/assets/lineDrawings';
import { Drawing } from './Drawing';

interface LineDrawingProps {
  name: LineDrawingName;
  size: number;
  color: string;
  /**
   * Measured on the field of 24 units, so it grows with `size`: 2 becomes 4 points at a size of
   * 48.
   */
  lineWidth?: number;
}

export const LineDrawing = ({ name, size, color, lineWidth = 2 }: LineDrawingProps) => (
  <Drawing width={size} height={size} viewBox="0 0 24 24">
    <Path d={lineDrawings[name]} stroke={color} strokeWidth={lineWidth} />
  </Drawing>
);
