import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A page with a bookmark. */
export function FavoritesPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={180}>
      <Circle cx={110} cy={92} r={78} fill={bg.brandLight} />
      <Rect
        x={66}
        y={42}
        width={88}
        height={104}
        rx={10}
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path
        d="M140 76H112M140 94H112M140 112H82M140 128H98"
        stroke={border.brandLight}
        strokeWidth={5}
      />
      <Path d="M78 36h24v54l-12-9-12 9Z" fill={icon.brand} />
      <Path
        d="M26 76h12M32 70v12M184 52h10M189 47v10M180 138h8M184 134v8"
        stroke={icon.brand}
        strokeWidth={3}
        opacity={0.5}
      />
    </Drawing>
  );
}
