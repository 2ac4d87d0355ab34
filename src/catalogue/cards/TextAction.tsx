import { AppButton } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** The action in the left corner of a card, told in words. */
export const TextAction = (props: Omit<ComponentProps<typeof AppButton>, 'style'>) => (
  <AppButton size="sm" appearance="textAction" {...props} style={styles.action} />
);

// Its words, not its empty box, stand at the edge of the card and beside the progress. So the box may
// be wider than its row.
const styles = StyleSheet.create({
  action: { alignSelf: 'center', maxWidth: '110%', marginLeft: -10, marginRight: -6 },
});
