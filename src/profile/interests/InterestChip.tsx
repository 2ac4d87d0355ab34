import { Chip, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';

interface InterestChipProps {
  label?: string;
  selected: boolean;
  loading?: boolean;
  onPress: () => void;
}

export function InterestChip({ label, selected, loading = false, onPress }: InterestChipProps) {
  const styles = useStyledTheme(createInterestChipStyles);
  return (
    <Chip
      label={label}
      size="md"
      color="default"
      variant={selected ? 'fill' : 'light'}
      selected={selected}
      inProgress={loading}
      iconLeft={selected ? 'IconlyCloseRemove' : 'Plus'}
      onPress={onPress}
      style={[styles.chip, selected && styles.selected]}
    />
  );
}

const createInterestChipStyles = ({ color, radius }: Theme) =>
  StyleSheet.create({
    chip: { maxWidth: '100%', borderRadius: radius.rounded8 },
    selected: { backgroundColor: color.bg.inversePrimary },
  });
