import { AppBottomSheet, type IconName } from 'design-system';
import { SheetOptionRow } from './SheetOptionRow';

export interface SheetOption {
  key: string;
  label: string;
  icon?: IconName;
  destructive?: boolean;
  /** Hides the sheet as well: see `goOnWith` of `useSheets` for what it opens next. */
  onPress: () => void;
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
