import { Spinner, useTheme } from 'design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PageSpinnerProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of what is still to come. */
export const PageSpinner = ({ size = 40, style }: PageSpinnerProps) => (
  <View style={[styles.box, style]}>
    <Spinner size={size} color={useTheme().color.icon.brand} />
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
