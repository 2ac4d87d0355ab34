import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Takes the presses for what lies below it. */
export const PressStop = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.stop, style]} />
);

const styles = StyleSheet.create({
  // Nobody sees it, but Android leaves out a view that draws nothing, and lets gestures through.
  stop: { backgroundColor: '#00000001' },
});
