/*
 * Sets a `DataPicker` into a bottom sheet. A choice goes straight to the owner's `onChange`, while
 * `onClose` is tied to dismissal alone.
 */
import { AppBottomSheet, type IconName } from 'design-system';
import { DataPicker, type DataPickerProps } from './DataPicker';

interface DataPickerSheetProps<Id extends string | number> extends DataPickerProps<Id> {
  visible: boolean;
  title: string;
  icon?: IconName;
  onClose: () => void;
  snapPoint?: number | string;
}

/** Offers one choice of several; its owner hides it when one is made. */
export function DataPickerSheet<Id extends string | number>({
  visible,
  title,
  icon,
  onClose,
  snapPoint,
  ...picker
}: DataPickerSheetProps<Id>) {
  // Whatever isn't taken out by name above ends up in `picker`, so a new prop meant for the sheet
  // must be added there too.
  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      rightIcon={icon && { name: icon, size: 16, color: 'secondary' }}
      snapPoint={snapPoint}
      onDropBackPress={onClose}
    >
      <DataPicker {...picker} />
    </AppBottomSheet>
  );
}
