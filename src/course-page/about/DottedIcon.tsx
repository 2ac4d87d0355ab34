/*
 * Lays an icon of 20 over a dot of 15. The dot comes first, so it is painted underneath, and its
 * absolute position keeps it from taking any room.
 */
import { Icon, type IconName, type Theme, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface DottedIconProps {
  name: IconName;
  color: keyof Theme['color']['icon'];
  /**
   * Looked up among the background colours, while `color` is an icon colour, so the same name may
   * give two different shades.
   */
  dotColor: keyof Theme['color']['bg'];
}

/** An icon over a faint round dot. */
export function DottedIcon({ name, color, dotColor }: DottedIconProps) {
  const { bg } = useTheme().color;
  return (
    <View>
      <View style={[styles.dot, { backgroundColor: bg[dotColor] }]} />
      <Icon name={name} size={20} color={color} />
    </View>
  );
}

/**
 * The dot reaches 22 across and 21 down, slightly past the icon's 20, so a parent that clips would
 * cut it. A radius of 8 is over half of 15, which makes it fully round.
 */
const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 6, left: 7, width: 15, height: 15, borderRadius: 8 },
});
