import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface FieldButtonProps {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** A field with `editable={false}` and `tabIndex={-1}`. */
  children: ReactNode;
}

/** Looks like a field, and opens something in place of the keyboard. */
export const FieldButton = ({ label, onPress, style, children }: FieldButtonProps) => (
  <View style={style}>
    <View aria-hidden>{children}</View>
    {/* Over the field, not around it: a browser's button may hold no field. */}
    <Pressable role="button" aria-label={label} onPress={onPress} style={StyleSheet.absoluteFill} />
  </View>
);
