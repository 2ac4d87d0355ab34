import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { memo, type ReactNode, type Ref } from 'react';

export interface RecycledListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * Recycled rows whose order changes by what the user does. The library holds on to the row that was
 * first: a course just bought, marked or found would come in out of sight, above it.
 */
export const RecycledList = <Item,>(props: RecycledListProps<Item>) => (
  <DrawnInView isInView={useIsFocused()}>
    <FlashList maintainVisibleContentPosition={LETS_ROWS_MOVE} {...props} />
  </DrawnInView>
);

const LETS_ROWS_MOVE = { disabled: true };

/** A browser gives the rows of a covered page no height: drawn there, the list would lose its place. */
const DrawnInView = memo(
  ({ children }: { isInView: boolean; children: ReactNode }) => children,
  (_, { isInView }) => !isInView,
);
