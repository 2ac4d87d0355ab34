import { Checkbox } from 'design-system';
import { StyleSheet } from 'react-native';

interface CheckRowProps {
  label: string;
  checked: boolean;
  onValueChange: (isTicked: boolean) => void;
}

/** A row of a long list, to be ticked anywhere. */
export const CheckRow = (props: CheckRowProps) => (
  <Checkbox {...props} size="large" style={styles.row} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', minHeight: 48, paddingHorizontal: 16 },
});
