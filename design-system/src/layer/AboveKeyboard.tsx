import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Fills a page down to its bottom bar, and ends above the keyboard: the system draws that over the app. */
export const AboveKeyboard = ({ children }: PropsWithChildren) => (
  <View style={{ flex: 1, paddingBottom: useKeyboardHeight() }}>{children}</View>
);
