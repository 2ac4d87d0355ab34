/*
 * Works out the absolute position of a snack from the safe area, the keyboard, the lift and its
 * own measured height. The caller must put both `onLayout` and `style` on the same view, since the
 * height feeds back into the place.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../layer/useKeyboardHeight';
import { useSnackLift } from './snackLift';
import type { SnackOptions } from './snackService';

const MARGIN = 16;

/** Where a snack or toast stands, clear of the keyboard and of what lifts it, unless that leaves it no room. */
export function useSnackPlace(position: SnackOptions['position'], margin = MARGIN) {
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const lift = useSnackLift();
  const { height: windowHeight } = useWindowDimensions();
  const [height, setHeight] = useState(0);

  const bottom = insets.bottom + keyboardHeight + margin;
  // With a window of 800, a top inset of 40, `bottom` 336, lift 80, height 60 and margin 16, 492
  // fits into 760 and the snack stands at 416. With `bottom` 636 the sum is 792, so the lift is
  // dropped.
  const hasRoomAbove = bottom + lift + height + margin <= windowHeight - insets.top;

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    style: {
      position: 'absolute',
      left: margin,
      right: margin,
      ...(position === 'top'
        ? { top: insets.top + margin }
        : { bottom: hasRoomAbove ? bottom + lift : bottom }),
    } as const,
  };
}
