import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

export interface SheetOptionRowProps {
  label: string;
  icon?: IconName;
  destructive?: boolean;
  /** Hides the sheet as well: see `goOnWith` of `useSheets` for what it opens next. */
  onPress: () => void;
}

/** An action that a sheet offers. */
export function SheetOptionRow({ label, icon, destructive, onPress }: SheetOptionRowProps) {
  const styles = useStyledTheme(createSheetOptionRowStyles);
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      {icon && <Icon name={icon} size={22} color={destructive ? 'danger' : 'secondary'} />}
      <AppText color={destructive ? 'danger' : 'primary'}>{label}</AppText>
    </Pressable>
  );
}

const createSheetOptionRowStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      height: 48,
    },
  });
