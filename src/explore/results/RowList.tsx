import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Theme, useStyledTheme } from 'design-system';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

interface RowListProps<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** Rows that are recycled, with a line between two of them. */
export const RowList = <Item extends { id: number }>(props: RowListProps<Item>) => (
  <FlashList
    keyExtractor={({ id }) => String(id)}
    ItemSeparatorComponent={RowDivider}
    showsVerticalScrollIndicator={false}
    {...props}
  />
);

function RowDivider() {
  const styles = useStyledTheme(createRowDividerStyles);
  return <View style={styles.divider} />;
}

const createRowDividerStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    // On the row, not under it: the list places rows by heights that it knows to within a point.
    divider: {
      position: 'absolute',
      bottom: 0,
      left: spacing.sds_16,
      right: spacing.sds_16,
      height: 1,
      backgroundColor: color.border.divider,
    },
  });
