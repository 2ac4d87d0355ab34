import type { ViewStyle } from 'react-native';
import { getFlatListTransform } from '../getFlatListTransform';

const turned = getFlatListTransform(true, true);

interface StripPlaces {
  box?: ViewStyle;
  itemAt(offset: number): ViewStyle;
}

/**
 * How the items of a strip stand in their box. Android reads them, and looks for the one that has the focus,
 * as if nothing were turned: so the box runs as the strip does, and each item is turned by itself.
 */
export const stripPlaces: StripPlaces = {
  box: turned,
  itemAt: (offset) => ({ ...turned, left: offset, bottom: 0 }),
};
