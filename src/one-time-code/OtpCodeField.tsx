/*
 * Draws the code cells with a connecting line between neighbours, over a text field made for use
 * in a sheet. It shares the cell hook with the plain code input, so typing and pressing cells
 * follow the same logic. The parent holds the value, and the field takes focus by itself once the
 * sheet is open.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { TextField } from 'design-system/foundation';
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocusOnceOpen } from '#/widgets/sheets/useFocusOnceOpen';
import { CodeCell } from './CodeCell';
import { CodeError } from './CodeError';
import { type CodeCellsOptions, useCodeCells } from './useCodeCells';

interface OtpCodeFieldProps extends Partial<CodeCellsOptions> {
  errorMessage?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The cells of a one-time code in a sheet, joined by short lines and filled from the left. */
export function OtpCodeField({
  value = '',
  cells = 5,
  errorMessage,
  onChangeText,
  onEndEditing,
  style,
}: OtpCodeFieldProps) {
  const code = useCodeCells({ value, cells, onChangeText, onEndEditing });
  const styles = useStyledTheme(createOtpCodeFieldStyles);
  // Focus is skipped when the value already fills all cells, so the keyboard doesn't come up over
  // a finished code.
  useFocusOnceOpen(true, () => {
    // A code that was read meanwhile is being checked.
    if (value.length < cells) code.focus();
  });

  return (
    <View style={[styles.container, style]}>
      <View style={styles.row}>
        <TextField inSheet {...code.inputProps} />
        {Array.from({ length: cells }, (_, position) => {
          // An error outranks focus: with a message, the focused cell is coloured as wrong too.
          // With neither, null leaves the cell its own border.
          const isFocused = position === code.focusedCell;
          const color = errorMessage ? styles.wrong : isFocused ? styles.focused : null;
          // A line precedes each cell but the first, so five cells get four lines. The key sits on
          // the fragment because a position yields two elements.
          return (
            <Fragment key={position}>
              {position > 0 && <View style={[styles.line, errorMessage && styles.wrong]} />}
              <CodeCell
                digit={value[position]}
                isFocused={isFocused}
                size={42}
                variant="Title_lg"
                onPress={() => code.pressCell(position)}
                style={color}
              />
            </Fragment>
          );
        })}
      </View>
      {!!errorMessage && <CodeError text={errorMessage} iconSize={16} />}
    </View>
  );
}

/**
 * The joining line is a top border without a height of its own. That lets the error style, which
 * sets only a border colour, serve cells and lines alike. Lines shrink along with the cells.
 */
const createOtpCodeFieldStyles = ({ color, spacing, border }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', gap: spacing.sds_8 },
    // On a narrow screen the cells give way.
    row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
    focused: { borderColor: color.border.brand },
    wrong: { borderColor: color.border.danger },
    line: {
      flexShrink: 1,
      width: spacing.sds_16,
      marginHorizontal: spacing.sds_6,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.default,
    },
  });
