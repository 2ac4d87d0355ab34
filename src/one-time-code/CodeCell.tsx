import {
  AppText,
  type TextVariant,
  type Theme,
  toPersianDigits,
  useStyledTheme,
} from 'design-system';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CodeCaret } from './CodeCaret';

interface CodeCellProps {
  /** Nothing while the cell is empty. */
  digit?: string;
  isFocused: boolean;
  size: number;
  variant?: TextVariant;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The place of one digit of a code. */
export function CodeCell({ digit, isFocused, size, variant, style, onPress }: CodeCellProps) {
  const styles = useStyledTheme(createCodeCellStyles);

  return (
    <Pressable
      // The text field itself is read aloud.
      aria-hidden
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.cell, { width: size, height: size }, !digit && styles.empty, style]}
    >
      {isFocused && !digit ? (
        <CodeCaret />
      ) : (
        <AppText variant={variant} textAlign="center" allowFontScaling={false}>
          {toPersianDigits(digit)}
        </AppText>
      )}
    </Pressable>
  );
}

const createCodeCellStyles = ({ border, color, radius }: Theme) =>
  StyleSheet.create({
    cell: {
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.primary,
    },
    // The field below takes the press, and a long one to paste.
    empty: { pointerEvents: 'none' },
  });
