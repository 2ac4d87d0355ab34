import Svg, { Path } from 'react-native-svg';
import { type LineDrawingName, lineDrawings } from '#/assets/lineDrawings';

interface LineDrawingProps {
  name: LineDrawingName;
  size: number;
  color: string;
  lineWidth?: number;
}

export const LineDrawing = ({ name, size, color, lineWidth = 2 }: LineDrawingProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
    <Path
      d={lineDrawings[name]}
      stroke={color}
      strokeWidth={lineWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
