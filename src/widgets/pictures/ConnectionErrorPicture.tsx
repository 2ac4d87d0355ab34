/*
 * Draws in the theme's colours on a field of 200 by 140. Later shapes cover earlier ones, so the
 * pale disc has to come first.
 */
import { useTheme } from 'design-system';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Drawing } from './Drawing';

/** A plug that has come out of its socket. */
export function ConnectionErrorPicture() {
  const { bg, icon, border } = useTheme().color;
  // `Drawing` sets no fill, so each shape needs a fill or stroke, its own or its group's, to be
  // seen. The bare lines get theirs from the two groups.
  return (
    <Drawing width={200} height={140}>
      <Circle cx={100} cy={70} r={62} fill={bg.brandLight} />
      <G stroke={icon.brand} strokeWidth={5}>
        <Path d="M8 96c20 0 24-26 44-26h8" />
        <Path d="M192 44c-20 0-24 26-44 26h-8" />
        <Path d="M84 60h12M84 80h12" />
      </G>
      <Path d="M60 50h14a10 10 0 0 1 10 10v20a10 10 0 0 1-10 10H60z" fill={icon.brand} />
      <Path d="M140 50h-14a16 16 0 0 0-16 16v8a16 16 0 0 0 16 16h14z" fill={icon.brand} />
      <Rect x={116} y={57} width={4} height={6} rx={2} fill={bg.primary} />
      <G stroke={border.brandLight} strokeWidth={4}>
        <Path d="M103 40v-12M92 42l-7-9M114 42l7-9" />
        <Path d="M103 100v12M92 98l-7 9M114 98l7 9" />
      </G>
    </Drawing>
  );
}
