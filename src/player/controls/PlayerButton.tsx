/*
 * Draws one pressable white icon for the controls, which a screen reader knows by its `label`. It
 * fades while pressed, and the caller's `style` comes last in the list, so it wins over the
 * built-in ones.
 */
import { Icon, type IconName } from 'design-system';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface PlayerButtonProps {
  icon: IconName;
  /** What a screen reader says. */
  label: string;
  size?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A white icon on the video. */
export const PlayerButton = ({ icon, label, size = 20, onPress, style }: PlayerButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
  >
    <Icon name={icon} size={size} color="alwaysWhite" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
