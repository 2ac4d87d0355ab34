import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export interface RecycledListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * Recycled rows whose order changes by what the user does. The library holds on to the row that was
 * first: a course just bought, marked or found would come in out of sight, above it.
 */
export const RecycledList = <Item,>(props: RecycledListProps<Item>) => (
  <FlashList maintainVisibleContentPosition={LETS_ROWS_MOVE} {...props} />
);

const LETS_ROWS_MOVE = { disabled: true };
