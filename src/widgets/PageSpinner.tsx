import { Spinner, useTheme } from 'design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Stands in the middle of what is still to come. */
export const PageSpinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, style]}>
    <Spinner size={40} color={useTheme().color.icon.brand} />
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
