import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface RowButtonProps {
  /** What a screen reader says of it. */
  label?: string;
  /** Without one it only shows something. */
  onPress?: () => void;
  testID?: string;
  children: ReactNode;
}

/** At the end of a row. */
export const RowButton = ({ label, onPress, testID, children }: RowButtonProps) => (
  <Pressable
    role={onPress && 'button'}
    disabled={!onPress}
    aria-label={label}
    onPress={onPress}
    testID={testID}
    style={({ pressed }) => [styles.button, pressed && onPress && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
