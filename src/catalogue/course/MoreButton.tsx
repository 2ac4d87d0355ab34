import { AppButton } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';

interface MoreButtonProps {
  /** The arrow follows the word instead of leading it. */
  isArrowLast?: boolean;
  onPress: () => void;
}

/** Shows the rest of a block, for good. */
export const MoreButton = ({ isArrowLast = false, onPress }: MoreButtonProps) => (
  <AppButton
    title={t('profile.more')}
    appearance="textAction"
    size="lg"
    iconLeft={isArrowLast ? 'ArrowDown2' : undefined}
    iconRight={isArrowLast ? undefined : 'ArrowDown2'}
    onPress={onPress}
    style={[styles.button, isArrowLast && styles.wordFirst]}
  />
);

// Its arrow or word stands at the edge of the text above, and close under it.
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: -8, marginRight: -12 },
  wordFirst: { marginRight: -18 },
});
