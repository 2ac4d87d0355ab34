import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Offsets count from the right edge of the content. */
export interface RightToLeftScrollerHandle {
  scrollTo(offset: number, isAnimated: boolean): void;
}

export interface RightToLeftScrollerProps {
  onOffsetChange?: (offset: number) => void;
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<RightToLeftScrollerHandle>;
  children: ReactNode;
}
