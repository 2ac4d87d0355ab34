/*
 * Draws one fact of a course as a small text followed by its icon.
 */
import { StyleSheet, View } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';

interface ProductFactProps {
  icon: IconName;
  text?: string | number;
}

/**
 * The icon is drawn even when `text` is missing.
 */
export const ProductFact = ({ icon, text }: ProductFactProps) => (
  <View style={styles.row}>
    <AppText variant="Body_xxsm" color="secondary" numberOfLines={1} style={styles.text}>
      {text}
    </AppText>
    <Icon name={icon} size={16} />
  </View>
);

/**
 * `flexShrink` makes a long text give way, so the icon keeps its place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  text: { flexShrink: 1 },
});
