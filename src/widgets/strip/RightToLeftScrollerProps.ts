import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Offsets count from the right edge of the content. */
export interface RightToLeftScrollerHandle {
  scrollTo(offset: number, isAnimated: boolean): void;
}

export interface RightToLeftScrollerProps {
  onOffsetChange?: (offset: number) => void;
  /** They stand as `stripPlaces` has them, where Android finds them by itself. */
  itemsInPlace?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  ref?: Ref<RightToLeftScrollerHandle>;
  children: ReactNode;
}
