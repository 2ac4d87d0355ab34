import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';

export interface PickerItem<Id extends string | number = string | number> {
  id: Id;
  title: string;
}

export interface DataPickerProps<Id extends string | number> {
  data: readonly PickerItem<Id>[];
  value?: string | number;
  /** Also called for the current choice. */
  onChange: (id: Id) => void;
}

/** A list of which one is chosen. */
export function DataPicker<Id extends string | number>({
  data,
  value,
  onChange,
}: DataPickerProps<Id>) {
  const styles = useStyledTheme(createDataPickerStyles);
  return data.map(({ id, title }) => {
    const isChosen = id === value;
    return (
      <Pressable
        key={id}
        role="radio"
        aria-checked={isChosen}
        onPress={() => onChange(id)}
        style={[styles.row, isChosen && styles.chosen]}
      >
        <AppText style={styles.title}>{title}</AppText>
        {isChosen && <Icon name="Checkmark" size={24} color="onBrandLight" />}
      </Pressable>
    );
  });
}

const createDataPickerStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      height: 48,
      paddingHorizontal: spacing.sds_10,
      borderRadius: radius.rounded10,
    },
    chosen: { backgroundColor: color.bg.brandLight },
    title: { flex: 1 },
  });
