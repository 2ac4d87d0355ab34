import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { RecycledList, type RecycledListProps } from '#/widgets/RecycledList';

/** Rows that are recycled, with a line between two of them. */
export const RowList = <Item extends { id: number }>(props: RecycledListProps<Item>) => (
  <RecycledList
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
