import { useTheme } from 'design-system';
import Svg, { Circle, Path } from 'react-native-svg';

/** An open folder that waits for its first course. */
export function FolderPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Svg width={220} height={180} viewBox="0 0 220 180" fill="none" aria-hidden>
      <Circle cx={110} cy={92} r={78} fill={bg.brandLight} />
      <Path
        d="M60 132V58a8 8 0 0 1 8-8h24a8 8 0 0 1 6 3l7 9h43a8 8 0 0 1 8 8v10"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <Path
        d="M60 132 75 85a8 8 0 0 1 8-5h80a6 6 0 0 1 6 8l-13 42a8 8 0 0 1-8 6H63a4 4 0 0 1-3-4Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
        strokeLinejoin="round"
      />
      <Path
        d="M114 96v24m-12-12h24"
        stroke={border.brandLight}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Path
        d="M26 76h12M32 70v12M184 44h10M189 39v10M182 138h8M186 134v8"
        stroke={icon.brand}
        strokeWidth={3}
        strokeLinecap="round"
        opacity={0.5}
      />
    </Svg>
  );
}
