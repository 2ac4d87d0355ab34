import {
  AppBottomSheet,
  AppText,
  Icon,
  type IconName,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

export interface SheetOption {
  key: string;
  label: string;
  icon?: IconName;
  destructive?: boolean;
  /** Hides the sheet as well. What it opens next waits 400 ms, until this one has gone. */
  onPress: () => void;
}

interface OptionsSheetProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  options: SheetOption[];
}

/** The actions that one item offers. */
export function OptionsSheet({ visible, title, onClose, options }: OptionsSheetProps) {
  const styles = useStyledTheme(createOptionsSheetStyles);
  return (
    <AppBottomSheet visible={visible} title={title} onDropBackPress={onClose}>
      {options.map(({ key, label, icon, destructive, onPress }) => (
        <Pressable key={key} role="button" onPress={onPress} style={styles.row}>
          {icon && <Icon name={icon} size={22} color={destructive ? 'danger' : 'secondary'} />}
          <AppText color={destructive ? 'danger' : 'primary'}>{label}</AppText>
        </Pressable>
      ))}
    </AppBottomSheet>
  );
}

const createOptionsSheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      height: 48,
    },
  });
