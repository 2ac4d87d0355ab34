import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An empty shopping bag that waits for its first course. */
export function NoOrdersPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={160}>
      <Circle cx={110} cy={82} r={70} fill={bg.brandLight} />
      <Path
        d="M74 58h72l7 66a9 9 0 0 1-9 10H76a9 9 0 0 1-9-10Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path d="M91 72V52a19 19 0 0 1 38 0v20" stroke={icon.brand} strokeWidth={5} />
      <Path d="M96 100c8 9 20 9 28 0" stroke={border.brandLight} strokeWidth={5} />
      <Path
        d="M30 70h12M36 64v12M182 46h10M187 41v10M176 118h8M180 114v8"
        stroke={icon.brand}
        strokeWidth={3}
        opacity={0.5}
      />
    </Drawing>
  );
}
