import { AppButton } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** The action in the left corner of a card, told in words. */
export const TextAction = (props: Omit<ComponentProps<typeof AppButton>, 'style'>) => (
  <AppButton size="sm" appearance="textAction" {...props} style={styles.action} />
);

// Its words, not its empty box, stand at the edge of the card and beside the progress.
const styles = StyleSheet.create({
  action: { alignSelf: 'center', marginLeft: -10, marginRight: -6 },
});
