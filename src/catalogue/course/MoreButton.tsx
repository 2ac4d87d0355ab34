import { AppButton } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';

/** Shows the rest of a block, for good. */
export const MoreButton = ({ onPress }: { onPress: () => void }) => (
  <AppButton
    title={t('profile.more')}
    appearance="textAction"
    size="lg"
    iconRight="ArrowDown2"
    onPress={onPress}
    style={styles.button}
  />
);

// Its arrow stands at the edge of the text above, and close under it.
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: -8, marginRight: -12 },
});
