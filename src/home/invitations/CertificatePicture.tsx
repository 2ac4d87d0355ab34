/*
 * Draws a tilted certificate with a ribbon and a seal as vector shapes on a 140 by 130 surface.
 * Shapes that come later cover earlier ones, so the order runs from the pale star at the back
 * through the sheet and the ribbon tails to the seal. Palette colours follow the theme, while the
 * hex colours stay the same in every theme.
 */
import { useTheme } from 'design-system';
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { starPath } from '#/assets/starPath';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A framed certificate with its seal. */
export function CertificatePicture() {
  // Prefixes the gradient ids so that two pictures on one page don't share them; each url(#...)
  // must repeat the same prefix.
  const id = useId();
  const { palette } = useTheme();
  // The blue sheet spans 22 to 118 across and the white one 28 to 112, which leaves a frame 6
  // wide.
  return (
    <Drawing width={140} height={130}>
      <Defs>
        <LinearGradient id={`${id}certificate-frame`} x1={0} y1={0} x2={1} y2={1}>
          <Stop stopColor="#4A86E8" />
          <Stop offset={1} stopColor="#1F3F86" />
        </LinearGradient>
        <LinearGradient id={`${id}certificate-seal`} x1={0} y1={0} x2={1} y2={1}>
          <Stop stopColor={palette.yellow_300} />
          <Stop offset={1} stopColor="#F0961A" />
        </LinearGradient>
      </Defs>
      <Path d={starPath(70, 65, 60)} fill={palette.brand_500} fillOpacity={0.1} />
      <G transform="rotate(-5 70 62)">
        <Path
          d="M22 24a6 6 0 0 1 6-6h84a6 6 0 0 1 6 6v66a6 6 0 0 1-6 6H28a6 6 0 0 1-6-6z"
          fill={`url(#${id}certificate-frame)`}
        />
        <Path
          d="M28 26a2 2 0 0 1 2-2h80a2 2 0 0 1 2 2v62a2 2 0 0 1-2 2H30a2 2 0 0 1-2-2z"
          fill="#FFFFFF"
        />
        <Path d="M32.5 28.5h75v57h-75z" stroke={palette.brand_100} />
        <Path d="M54 40h32" stroke={palette.brand_500} strokeWidth={5} />
        <Path d="M46 51h48M52 59h36M74 74h24" stroke={palette.brand_100} strokeWidth={3} />
      </G>
      <Path d="M34 84l-7 30 11-5 6 10 6-28z" fill={palette.red_500} />
      <Path d="M56 84l8 29-11-4-5 10-7-28z" fill="#F0596A" />
      <Path d={starPath(45, 84, 17)} fill={`url(#${id}certificate-seal)`} />
      <Circle cx={45} cy={84} r={10} fill="#FFFFFF" fillOpacity={0.9} />
      <Path d="m40.5 84.5 3.2 3.2 6-6.5" stroke="#E08A12" strokeWidth={3} />
    </Drawing>
  );
}
