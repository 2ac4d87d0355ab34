import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

interface PickerRowProps {
  title?: string;
  /** The title's colour once it is chosen. */
  chosenColor?: 'primary' | 'onBrandLight';
  numberOfLines?: number;
  isChosen: boolean;
  disabled?: boolean;
  /** Whether one row of the list is chosen, or any number of them. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
}

/** A choice in a list, marked when it is made. */
export function PickerRow({
  title,
  chosenColor = 'primary',
  numberOfLines,
  isChosen,
  disabled,
  role = 'radio',
  onPress,
}: PickerRowProps) {
  const styles = useStyledTheme(createPickerRowStyles);
  return (
    <Pressable
      role={role}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <AppText
        color={isChosen ? chosenColor : 'primary'}
        numberOfLines={numberOfLines}
        style={styles.title}
      >
        {title}
      </AppText>
      {isChosen && <Icon name="Checkmark" size={24} color="onBrandLight" />}
    </Pressable>
  );
}

const createPickerRowStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      minHeight: 48,
      paddingVertical: spacing.sds_6,
      paddingHorizontal: spacing.sds_10,
      borderRadius: radius.rounded10,
    },
    chosen: { backgroundColor: color.bg.brandLight },
    title: { flex: 1 },
  });
