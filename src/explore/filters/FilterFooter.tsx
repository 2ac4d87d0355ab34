import { AppButton } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useFootBar } from '#/widgets/useFootBar';

interface FilterFooterProps {
  title: string;
  onPress: () => void;
}

/** What closes a page of filters, with all that was chosen on it. */
export const FilterFooter = ({ title, onPress }: FilterFooterProps) => (
  <View {...useFootBar()} style={styles.footer}>
    <AppButton title={title} size="xlg" width="full" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ footer: { padding: 16 } });
