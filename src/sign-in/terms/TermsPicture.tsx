/*
 * Draws a sheet with three lines of writing on a rounded ground, and a ticked circle over its
 * lower corner. Shapes that come later cover earlier ones, so their order matters.
 */
import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** A written page and the tick that accepts it. */
export function TermsPicture() {
  // The tick lies on the solid circle and needs a colour that stands out there.
  const { onBrand } = useTheme().color.icon;
  const { ground, solid, sheet, faintLine } = usePaints();
  return (
    <Drawing width={124} height={100}>
      <Rect {...ground} x={10} y={22} width={104} height={70} rx={35} />
      <Rect {...sheet} x={34} y={6} width={56} height={76} rx={8} />
      <Path {...faintLine} d="M78 24H54M78 36H46M78 48H58" />
      <Circle {...solid} cx={46} cy={70} r={15} />
      <Path d="m39.5 70.5 4.5 4.5 8.5-9" stroke={onBrand} strokeWidth={3.5} />
    </Drawing>
  );
}
