/*
 * Draws a message as right-aligned white text in a box that takes presses as a whole; it holds no
 * state, and closing or timing is left to its user.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { palette } from '../older-kit/theme/palette';
import { spacing } from '../older-kit/theme/spacing';

interface PlainToastProps {
  message: string;
  onPress?: () => void;
  /**
   * The space under the box, which differs by host: `toastConfig` gives 20,
   * `toastConfigForBottomSheet` 96.
   */
  marginBottom: number;
}

export function PlainToast({ message, onPress, marginBottom }: PlainToastProps) {
  return (
    <Pressable onPress={onPress} style={[styles.box, { marginBottom }]}>
      <Text style={styles.message}>{message}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    marginHorizontal: spacing.sizeSpacing2,
    paddingVertical: spacing.sizeSpacing2,
    paddingHorizontal: spacing.sizeSpacing4,
    borderRadius: 8,
    backgroundColor: palette.zinc09,
  },
  message: {
    fontFamily: 'shabnam',
    fontSize: 12,
    fontWeight: '400',
    lineHeight: 24,
    textAlign: 'right',
    color: palette.white,
  },
});
