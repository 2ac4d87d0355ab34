import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A written page and the tick that accepts it. */
export function TermsPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={124} height={100}>
      <Rect x={10} y={22} width={104} height={70} rx={35} fill={bg.brandLight} />
      <Rect
        x={34}
        y={6}
        width={56}
        height={76}
        rx={8}
        fill={bg.primary}
        stroke={border.brandLight}
      />
      <Path d="M78 24H54M78 36H46M78 48H58" stroke={border.brandLight} strokeWidth={5} />
      <Circle cx={46} cy={70} r={15} fill={icon.brand} />
      <Path d="m39.5 70.5 4.5 4.5 8.5-9" stroke={icon.onBrand} strokeWidth={3.5} />
    </Drawing>
  );
}
