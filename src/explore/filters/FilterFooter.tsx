import { StyleSheet, View } from 'react-native';
import { useFootBar } from '#/widgets/useFootBar';
import { WideButton } from '#/widgets/WideButton';

interface FilterFooterProps {
  title: string;
  onPress: () => void;
}

/** What closes a page of filters, with all that was chosen on it. */
export const FilterFooter = ({ title, onPress }: FilterFooterProps) => (
  <View {...useFootBar()} style={styles.footer}>
    <WideButton title={title} size="xlg" onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({ footer: { padding: 16 } });
