/*
 * Draws a small shield with a tick on a grid of 20 by 24. The tick comes second so that it lies
 * over the fill.
 */
import { useTheme } from 'design-system';
import { Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

export function ShieldPicture() {
  // Both colours come from the icon group of the theme, so fill and tick change together with it.
  const { icon } = useTheme().color;
  return (
    <Drawing width={20} height={24}>
      <Path
        d="M10 .8 18.4 3.6A1.6 1.6 0 0 1 19.5 5.1V11.6C19.5 17 15.7 21.2 10.5 23.2A1.4 1.4 0 0 1 9.5 23.2C4.3 21.2 .5 17 .5 11.6V5.1A1.6 1.6 0 0 1 1.6 3.6Z"
        fill={icon.brand}
      />
      <Path d="M6 11.8 9 14.8 14.4 8.8" stroke={icon.onBrand} strokeWidth={2} />
    </Drawing>
  );
}
