/*
 * Draws a column of checkboxes from the given items and holds no ticks itself. A box is checked
 * when its id is in selectedIds; a press only reports the item and its new state, so the caller
 * has to pass new ids for the tick to stay.
 */
import { Checkbox } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { PickerItem } from '#/widgets/sheets/DataPicker';

interface CheckGroupProps<Id extends string> {
  data: readonly PickerItem<Id>[];
  selectedIds: readonly Id[];
  onChangeItem: (item: PickerItem<Id>, isTicked: boolean) => void;
}

/** A list of which any number may be ticked. */
export const CheckGroup = <Id extends string>({
  data,
  selectedIds,
  onChangeItem,
}: CheckGroupProps<Id>) => (
  <View style={styles.group}>
    {data.map((item) => (
      <Checkbox
        key={item.id}
        label={item.title}
        checked={selectedIds.includes(item.id)}
        onValueChange={(isTicked) => onChangeItem(item, isTicked)}
        style={styles.item}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ group: { gap: 16 }, item: { flexDirection: 'row-reverse' } });
