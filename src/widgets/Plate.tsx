import { type Theme, useTheme } from 'design-system';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PlateProps extends PropsWithChildren {
  size: number;
  /** A role of the theme's grounds, or a colour. */
  color: keyof Theme['color']['bg'] | (string & {});
  /** Of its corners; without it the plate is round. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** The small ground under a sign, a number or a face. */
export function Plate({ size, color, radius, style, children }: PlateProps) {
  const roles: Record<string, string> = useTheme().color.bg;
  const measures = { width: size, height: size, borderRadius: radius ?? size / 2 };
  return (
    <View style={[styles.plate, measures, { backgroundColor: roles[color] ?? color }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  plate: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
