/*
 * Turns picker items into a row of equally wide buttons and marks the one whose id equals value.
 * The choice stays with the caller, which learns of a press through onChange.
 */
import { ButtonGroup } from 'design-system';
import { StyleSheet } from 'react-native';
import type { PickerItem } from '#/widgets/sheets/DataPicker';

interface ChoiceGroupProps<Id extends string> {
  data: readonly PickerItem<Id>[];
  value: Id;
  onChange: (item: PickerItem<Id>) => void;
}

/** Buttons of one width, of which one is chosen. */
export const ChoiceGroup = <Id extends string>({ data, value, onChange }: ChoiceGroupProps<Id>) => (
  <ButtonGroup
    rtl
    variant="outline"
    selectedId={value}
    items={data.map((item) => ({
      id: item.id,
      label: item.title,
      // The whole item goes out, because the filter page passes on its title along with its id.
      onClick: () => onChange(item),
    }))}
    style={styles.group}
    itemStyle={styles.item}
  />
);

const styles = StyleSheet.create({
  group: { alignSelf: 'stretch' },
  item: { flex: 1, paddingHorizontal: 4 },
});
