import type { ViewStyle } from 'react-native';

const TURNED: ViewStyle = { transform: [{ rotate: '180deg' }] };

/**
 * Turns a horizontal list and each of its items, so that the list starts at the right edge and its
 * items still read upright.
 */
export const getFlatListTransform = (isTurned: boolean, _isHorizontal?: boolean) =>
  isTurned ? TURNED : undefined;
