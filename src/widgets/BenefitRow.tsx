/*
 * Draws a check mark at the right and a text beside it, which wraps within the width that is left,
 * since the row is reversed and the text has `flex: 1`.
 */
import { AppText, Icon } from 'design-system';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface BenefitRowProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the text's own style, and so can override `flex: 1`.
   */
  textStyle?: StyleProp<TextStyle>;
}

export const BenefitRow = ({ text, style, textStyle }: BenefitRowProps) => (
  <View style={[styles.row, style]}>
    <Icon name="CheckcircleFill" size={16} color="success" style={styles.check} />
    <AppText variant="Title_sm" style={[styles.text, textStyle]}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', gap: 4 },
  // In the middle of the text's first line.
  check: { marginTop: 3 },
  text: { flex: 1 },
});
