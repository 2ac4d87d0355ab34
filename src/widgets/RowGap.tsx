import { StyleSheet, View } from 'react-native';

/** Stands between the cards of a recycled list, which knows no `gap`. */
export const RowGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 12 } });
