/*
 * Draws a stand of three blocks with a star over each, on a 144 by 144 surface. The blocks share
 * their edges and their floor, so moving one means moving its neighbours, its numeral and its star
 * too. Later shapes cover earlier ones, which is why the pale star comes first and the crown
 * follows the gold star.
 */
import { useTheme } from 'design-system';
import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { starPath } from '#/assets/starPath';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A winners' stand with a star above each place. */
export function LeaderboardPicture() {
  // Keeps the gradient ids of several pictures on one page apart.
  const id = useId();
  const { color, palette } = useTheme();
  // The blocks run from 10 to 50, 50 to 94 and 94 to 134, and all end at 136. Each star sits over
  // the middle of its block, at 30, 72 and 114. Both side blocks are one path, so a single
  // gradient spans them from 92 to 136 and the lower one starts further down in it.
  return (
    <Drawing width={144} height={144}>
      <Defs>
        <LinearGradient id={`${id}first-place`} x1={0} y1={0} x2={0} y2={1}>
          <Stop stopColor="#4B8CF7" />
          <Stop offset={1} stopColor={palette.brand_700} />
        </LinearGradient>
        <LinearGradient id={`${id}other-places`} x1={0} y1={0} x2={0} y2={1}>
          <Stop stopColor={palette.blue_200} />
          <Stop offset={1} stopColor={palette.brand_500} />
        </LinearGradient>
        <LinearGradient id={`${id}gold`} x1={0} y1={0} x2={1} y2={1}>
          <Stop stopColor="#FFD982" />
          <Stop offset={1} stopColor="#F0961A" />
        </LinearGradient>
      </Defs>
      <Path d={starPath(72, 66, 60)} fill={color.bg.primary} fillOpacity={0.6} />
      <Path
        d="M10 96a4 4 0 0 1 4-4h36v44H14a4 4 0 0 1-4-4zM94 106h36a4 4 0 0 1 4 4v22a4 4 0 0 1-4 4H94z"
        fill={`url(#${id}other-places)`}
      />
      <Path d="M50 78a4 4 0 0 1 4-4h36a4 4 0 0 1 4 4v58H50z" fill={`url(#${id}first-place)`} />
      <G stroke="#FFFFFF" strokeWidth={4.5}>
        <Path d="M69 92q5 9 4.5 25" />
        <Path d="M25 105q4 7 4 19M27 110.5c2 3.5 8 2.5 7.5-4" />
        <Path d="M106.5 113q3.5 6 3.5 16M108 117.5c1.5 2.5 6.5 2 6.5-2c0 4 6 4.5 6-2.5" />
      </G>
      <Path d={starPath(72, 46, 25)} fill={`url(#${id}gold)`} />
      <Path
        d="M59.5 53 58 39.5l7.3 5.3L72 35l6.7 9.8 7.3-5.3L84.5 53a2 2 0 0 1-2 1.8h-21a2 2 0 0 1-2-1.8z"
        fill="#FFFFFF"
      />
      <Path d={starPath(30, 74, 14)} fill="#C3CEDE" />
      <Path d={starPath(114, 88, 14)} fill="#E0995F" />
      <Path d={starPath(30, 74, 6) + starPath(114, 88, 6)} fill="#FFFFFF" fillOpacity={0.75} />
      <Path d={starPath(24, 36, 4)} fill="#F0509F" />
      <Path d={starPath(122, 52, 4)} fill="#12A5BD" />
      <Path d={starPath(110, 22, 3)} fill="#7C4DFF" />
    </Drawing>
  );
}
