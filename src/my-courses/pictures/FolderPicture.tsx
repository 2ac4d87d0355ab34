import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An open folder that waits for its first course. */
export function FolderPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={180}>
      <Circle cx={110} cy={92} r={78} fill={bg.brandLight} />
      <Path
        d="M60 132V58a8 8 0 0 1 8-8h24a8 8 0 0 1 6 3l7 9h43a8 8 0 0 1 8 8v10"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path
        d="M60 132 75 85a8 8 0 0 1 8-5h80a6 6 0 0 1 6 8l-13 42a8 8 0 0 1-8 6H63a4 4 0 0 1-3-4Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path d="M114 96v24m-12-12h24" stroke={border.brandLight} strokeWidth={6} />
      <Path
        d="M26 76h12M32 70v12M184 44h10M189 39v10M182 138h8M186 134v8"
        stroke={icon.brand}
        strokeWidth={3}
        opacity={0.5}
      />
    </Drawing>
  );
}
