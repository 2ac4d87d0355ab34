import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

interface NewestFirstListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/**
 * Recycled rows that the user's own steps put on top. The library holds on to the row that stood there,
 * and a course just bought or marked would come in out of sight, above it.
 */
export const NewestFirstList = <Item,>(props: NewestFirstListProps<Item>) => (
  <FlashList maintainVisibleContentPosition={LETS_ROWS_MOVE} {...props} />
);

const LETS_ROWS_MOVE = { disabled: true };
