import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An office building. */
export function OrganizationPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={160}>
      <Circle cx={110} cy={82} r={70} fill={bg.brandLight} />
      <Path
        d="M126 70h26a6 6 0 0 1 6 6v54h-32"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Rect
        x={66}
        y={38}
        width={60}
        height={92}
        rx={7}
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path
        d="M81 56h8m14 0h8M81 73h8m14 0h8M81 90h8m14 0h8M138 86h8m-8 16h8"
        stroke={border.brandLight}
        strokeWidth={7}
      />
      <Path d="M89 130v-20h14v20" stroke={icon.brand} strokeWidth={5} />
      <Path d="M46 130h128" stroke={icon.brand} strokeWidth={5} />
    </Drawing>
  );
}
