/*
 * Draws a small star in the theme's warning colour.
 */
import { useTheme } from 'design-system';
import Svg, { Path } from 'react-native-svg';

export function StarPicture() {
  const { warning } = useTheme().color.icon;
  // The outline has the fill's colour, so its round joins blunt the points and widen the star by
  // 1.25 units all round.
  return (
    <Svg width={18} height={18} viewBox="0 0 24 24" aria-hidden>
      <Path
        d="M12 3.5l2.6 5.4 5.9.8-4.3 4.1 1 5.9-5.2-2.8-5.2 2.8 1-5.9-4.3-4.1 5.9-.8z"
        fill={warning}
        stroke={warning}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
