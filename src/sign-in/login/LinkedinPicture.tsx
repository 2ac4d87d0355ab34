/*
 * Draws LinkedIn's mark as white letters on a blue rounded square, the dot of the "i" being a
 * circle, hidden from screen readers.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

export const LinkedinPicture = () => (
  <Svg width={22} height={22} viewBox="0 0 24 24" aria-hidden>
    <Rect x={1} y={1} width={22} height={22} rx={4} fill="#0A66C2" />
    <Circle cx={7} cy={7} r={1.8} fill="#FFFFFF" />
    <Path
      fill="#FFFFFF"
      d="M5.5 10h3v9h-3zM10.5 10h2.9v1.3c.5-.9 1.5-1.5 2.9-1.5 2.400 0 3.200 1.5 3.200 4V19h-3v-4.700c0-1.200-.3-2-1.400-2s-1.600.8-1.600 2V19h-3z"
    />
  </Svg>
);
