import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An open book with a film on its pages. */
export function NoCoursePicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={160}>
      <Circle cx={110} cy={82} r={70} fill={bg.brandLight} />
      <Path
        d="M110 60c-14-10-32-13-52-13v62c20 0 38 3 52 13 14-10 32-13 52-13V47c-20 0-38 3-52 13Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path d="M110 60v62" stroke={icon.brand} strokeWidth={5} />
      <Path d="m128 72 20 8-20 12z" fill={icon.brand} />
      <Path
        d="M72 68c8 0 16 2 24 5M72 84c8 0 16 2 24 5"
        stroke={border.brandLight}
        strokeWidth={5}
      />
      <Path
        d="M30 70h12M36 64v12M182 36h10M187 31v10M176 124h8M180 120v8"
        stroke={icon.brand}
        strokeWidth={3}
        opacity={0.5}
      />
    </Drawing>
  );
}
