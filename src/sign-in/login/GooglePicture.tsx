/*
 * Draws Google's mark as four stroked arcs, the blue one with the bar, and hides it from screen
 * readers.
 */
import Svg, { Path } from 'react-native-svg';

export const GooglePicture = () => (
  <Svg width={22} height={22} viewBox="0 0 24 24" fill="none" strokeWidth={4} aria-hidden>
    <Path stroke="#EA4335" d="M5.07 8A8 8 0 0 1 17.95 6.65" />
    <Path stroke="#FBBC05" d="M5.07 16a8 8 0 0 1 0-8" />
    <Path stroke="#34A853" d="M17.14 18.13A8 8 0 0 1 5.07 16" />
    <Path stroke="#4285F4" d="M12 12h8a8 8 0 0 1-2.86 6.13" />
  </Svg>
);
