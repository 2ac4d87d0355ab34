/*
 * Shows a numeric code as a row of cells over one real text field. The parent owns the value; the
 * shared cell hook supplies the field's props, the focused position and the press handlers, and
 * changes go back through onChangeText. An error recolours every cell and adds its text below.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { TextField } from 'design-system/foundation';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CodeCell } from './CodeCell';
import { CodeError } from './CodeError';
import { type CodeCellsOptions, useCodeCells } from './useCodeCells';

interface CodeInputProps extends Partial<CodeCellsOptions> {
  errorMessage?: string;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Size of a cell and the space between two. The width of the field is computed from both, so the
 * row's gap must use the same constant.
 */
const CELL = 48;
const GAP = 12;
/** How far the rail behind the cells reaches past them. */
const RAIL_END = 12;

/** A field of separate cells for a numeric code, filled from the left. */
export function CodeInput({
  value = '',
  cells = 4,
  onChangeText,
  onEndEditing,
  errorMessage,
  autoFocus,
  style,
}: CodeInputProps) {
  const code = useCodeCells({ value, cells, onChangeText, onEndEditing });
  const styles = useStyledTheme(createCodeInputStyles);

  // Four cells need 4 * 48 + 3 * 12 + 2 * 12 = 252. The text field comes before the row, so the
  // cells lie over it; a press beside the field still focuses it. The error style comes after the
  // focus style, so its border colour wins while the focused cell keeps its thicker border.
  return (
    <Pressable accessible={false} onPress={code.focus} style={[styles.container, style]}>
      <View style={[styles.field, { width: cells * CELL + (cells - 1) * GAP + 2 * RAIL_END }]}>
        <View style={styles.rail} />
        <TextField {...code.inputProps} autoFocus={autoFocus} />
        <View style={styles.row}>
          {Array.from({ length: cells }, (_, position) => (
            <CodeCell
              key={position}
              digit={value[position]}
              isFocused={position === code.focusedCell}
              size={CELL}
              onPress={() => code.pressCell(position)}
              style={[
                position === code.focusedCell && styles.focusedCell,
                !!errorMessage && styles.wrongCell,
              ]}
            />
          ))}
        </View>
      </View>
      {!!errorMessage && <CodeError text={errorMessage} iconSize={18} />}
    </Pressable>
  );
}

/**
 * The row itself takes no presses, so those between the cells reach the text field underneath.
 */
const createCodeInputStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', gap: spacing.sds_8 },
    // On a narrow screen the cells give way.
    field: {
      maxWidth: '100%',
      minHeight: 56,
      justifyContent: 'center',
      paddingHorizontal: RAIL_END,
    },
    rail: {
      position: 'absolute',
      left: 0,
      right: 0,
      height: 8,
      borderRadius: radius.full,
      backgroundColor: color.bg.secondary,
      pointerEvents: 'none',
    },
    row: { flexDirection: 'row', gap: GAP, pointerEvents: 'box-none' },
    focusedCell: { borderWidth: 1.1, borderColor: color.border.select },
    wrongCell: { borderColor: color.border.danger },
  });
