import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BrandSpinner } from './BrandSpinner';

interface PageSpinnerProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of what is still to come. */
export const PageSpinner = ({ size = 40, style }: PageSpinnerProps) => (
  <View style={[styles.box, style]}>
    <BrandSpinner size={size} />
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
