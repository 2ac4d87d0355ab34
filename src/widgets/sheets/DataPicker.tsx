/*
 * Shows each item as a `PickerRow` and remembers no choice: a press reports the item's id, and the
 * mark moves once the owner passes that id back as `value`.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PickerRow } from './PickerRow';

export interface PickerItem<Id extends string | number = string | number> {
  /**
   * Also the React key of the row, so it must be unique in the list.
   */
  id: Id;
  title: string;
}

export interface DataPickerProps<Id extends string | number>
  extends Pick<ComponentProps<typeof PickerRow>, 'chosenColor'> {
  data: readonly PickerItem<Id>[];
  /**
   * Compared strictly: `'1'` doesn't mark the item with id `1`.
   */
  value?: string | number;
  /** Also called for the current choice. */
  onChange: (id: Id) => void;
}

/** A list of which one is chosen. */
export const DataPicker = <Id extends string | number>({
  data,
  value,
  onChange,
  chosenColor,
}: DataPickerProps<Id>) => (
  <View role="radiogroup">
    {data.map(({ id, title }) => (
      <PickerRow
        key={id}
        title={title}
        chosenColor={chosenColor}
        isChosen={id === value}
        onPress={() => onChange(id)}
      />
    ))}
  </View>
);
