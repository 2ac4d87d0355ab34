/*
 * Shows one password rule as a line of text with a check mark, both in the success colour or both
 * in the alert colour.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';

interface LiveErrorProps {
  title: string;
  /**
   * Left out, the rule counts as not yet kept.
   */
  isValidCondition?: boolean;
}

/** A rule, which turns green once it is kept. */
export function LiveError({ title, isValidCondition = false }: LiveErrorProps) {
  const { login } = useTheme().color;
  const color = isValidCondition ? login.success : login.alert;
  // On screen only the colour tells the state, so screen readers get it as a checkbox that is
  // checked or not. It can't be pressed: the state comes from the caller alone.
  return (
    <View
      screenReaderFocusable
      accessibilityRole="checkbox"
      aria-checked={isValidCondition}
      style={styles.row}
    >
      <NativeAppText variant="Caption01" color={color} forcePersianNumbers>
        {title}
      </NativeAppText>
      <Icon name="circle-check" type="solid" size={16} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
