/*
 * Translates options with a `key` into the items with an `id` that `DataPickerSheet` takes, and
 * asks the owner to close after a choice.
 */
import type { IconName } from 'design-system';
import { DataPickerSheet } from './DataPickerSheet';

interface ChoiceSheetProps<Key extends string> {
  visible: boolean;
  title: string;
  /** Stands beside the title. */
  icon?: IconName;
  options: readonly { key: Key; title: string }[];
  selectedKey: Key;
  onClose: () => void;
  onSelect: (key: Key) => void;
}

/** One choice of several, after which the sheet goes. */
export const ChoiceSheet = <Key extends string>({
  options,
  selectedKey,
  onSelect,
  ...sheet
}: ChoiceSheetProps<Key>) => (
  <DataPickerSheet
    {...sheet}
    data={options.map(({ key, title }) => ({ id: key, title }))}
    value={selectedKey}
    chosenColor="onBrandLight"
    onChange={(key) => {
      // Told before the close, so the owner still has the sheet open when it hears of the choice.
      onSelect(key);
      sheet.onClose();
    }}
  />
);
