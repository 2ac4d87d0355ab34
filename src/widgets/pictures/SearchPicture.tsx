/*
 * Draws in the theme's colours at a size the caller may change.
 */
import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from './Drawing';

/** A magnifier over an empty page. */
export function SearchPicture({ width = 160, height = 140 }) {
  const { bg, icon, border } = useTheme().color;
  // The shapes keep their places on the field of 160 by 140: a width of 80 and a height of 70
  // halve them all. Other proportions leave empty room instead of stretching the picture.
  return (
    <Drawing width={width} height={height} viewBox="0 0 160 140">
      <Circle cx={80} cy={70} r={62} fill={bg.brandLight} />
      <Rect x={44} y={26} width={60} height={80} rx={8} fill={bg.primary} />
      <Path d="M92 44H72M92 58H56M92 72H64" stroke={border.brandLight} strokeWidth={6} />
      <Circle cx={92} cy={80} r={20} fill={bg.primary} stroke={icon.brand} strokeWidth={6} />
      <Path d="m107 95 17 17" stroke={icon.brand} strokeWidth={9} />
    </Drawing>
  );
}
