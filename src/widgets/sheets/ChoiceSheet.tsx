import {
  AppBottomSheet,
  AppText,
  Icon,
  type IconName,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';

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
export function ChoiceSheet<Key extends string>({
  visible,
  title,
  icon,
  options,
  selectedKey,
  onClose,
  onSelect,
}: ChoiceSheetProps<Key>) {
  const styles = useStyledTheme(createChoiceSheetStyles);
  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      rightIcon={icon && { name: icon, size: 16, color: 'secondary' }}
      onDropBackPress={onClose}
    >
      <View role="radiogroup" style={styles.options}>
        {options.map((option) => {
          const isSelected = option.key === selectedKey;
          return (
            <Pressable
              key={option.key}
              role="radio"
              aria-checked={isSelected}
              onPress={() => {
                onSelect(option.key);
                onClose();
              }}
              style={[styles.option, isSelected && styles.selected]}
            >
              <AppText color={isSelected ? 'brand' : 'primary'}>{option.title}</AppText>
              {isSelected && <Icon name="Checkmark" color="brand" />}
            </Pressable>
          );
        })}
      </View>
    </AppBottomSheet>
  );
}

const createChoiceSheetStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    options: { gap: spacing.sds_4 },
    option: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 48,
      paddingHorizontal: spacing.sds_12,
      borderRadius: radius.rounded8,
    },
    selected: { backgroundColor: color.bg.brandLight },
  });
