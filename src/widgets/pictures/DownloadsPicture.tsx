/*
 * Draws in the theme's colours on a field of 150 by 130, from the disc at the back to the lines in
 * front.
 */
import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from './Drawing';

/** A film that comes down into a tray. */
export function DownloadsPicture() {
  const { bg, icon, border } = useTheme().color;
  // The disc spans 13 to 137 across and 3 to 127 down, so it just fits the height.
  return (
    <Drawing width={150} height={130}>
      <Circle cx={75} cy={65} r={62} fill={bg.brandLight} />
      <Rect x={45} y={20} width={60} height={40} rx={8} fill={bg.primary} />
      <Path d="m69 32 14 8-14 8z" fill={border.brandLight} />
      <Path d="M75 66v22m-10-10 10 10 10-10" stroke={icon.brand} strokeWidth={6} />
      <Path d="M41 82v14a8 8 0 0 0 8 8h52a8 8 0 0 0 8-8V82" stroke={icon.brand} strokeWidth={6} />
    </Drawing>
  );
}
