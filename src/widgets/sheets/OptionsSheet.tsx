/*
 * Lists actions as rows of a bottom sheet. A press runs just the option's own `onPress`; `onClose`
 * is tied to dismissal.
 */
import { AppBottomSheet } from 'design-system';
import { SheetOptionRow, type SheetOptionRowProps } from './SheetOptionRow';

export interface SheetOption extends SheetOptionRowProps {
  /**
   * Must be unique among the options; it is taken out before the rest is spread onto the row.
   */
  key: string;
}

interface OptionsSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  options: SheetOption[];
}

/** The actions that one item offers. */
export const OptionsSheet = ({ visible, title, onClose, options }: OptionsSheetProps) => (
  <AppBottomSheet visible={visible} title={title} onDropBackPress={onClose}>
    {options.map(({ key, ...option }) => (
      <SheetOptionRow key={key} {...option} />
    ))}
  </AppBottomSheet>
);
