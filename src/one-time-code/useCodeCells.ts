import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { toEnglishNumbers } from '#/core/digits';
import { t } from '#/texts/t';

export interface CodeCellsOptions {
  value: string;
  cells: number;
  /** Receives Latin digits, whichever keyboard typed them. */
  onChangeText?: (code: string) => void;
  /** The user has finished: the code is full, or the keyboard was left. */
  onEndEditing?: () => void;
}

/** One text field that types into a row of cells. */
export function useCodeCells({ value, cells, onChangeText, onEndEditing }: CodeCellsOptions) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);

  useEffect(() => {
    if (value.length === cells) input.current?.blur();
  }, [value, cells]);

  const focus = () => {
    // The back button closes the keyboard and leaves the field focused, which then can't be again.
    if (!Keyboard.isVisible()) input.current?.blur();
    input.current?.focus();
  };

  const inputProps = {
    ref: input,
    'aria-label': t('login.enterVerificationCode'),
    value,
    maxLength: cells,
    keyboardType: 'number-pad',
    // Keyboards offer a code that came to the phone.
    autoComplete: 'one-time-code',
    // Without a caret Android offers nothing to paste. Its handle would be seen.
    selectionHandleColor: 'transparent',
    style: styles.input,
    onChangeText: (text) =>
      onChangeText?.(toEnglishNumbers(text.replace(/[^0-9۰-۹]/g, '').slice(0, cells))),
    onFocus: () => setIsFocused(true),
    // Not `onEndEditing`, which a browser doesn't know.
    onBlur: () => {
      setIsFocused(false);
      onEndEditing?.();
    },
  } satisfies TextInputProps & { ref: unknown };

  return {
    inputProps,
    /** Where the next digit goes; -1 while nothing is being typed. */
    focusedCell: isFocused ? Math.min(value.length, cells - 1) : -1,
    focus,
    /** Types on from this cell, which has a digit. */
    pressCell(position: number) {
      onChangeText?.(value.slice(0, position));
      focus();
    },
  };
}

const styles = StyleSheet.create({
  // The cells show what is typed. What is altogether clear doesn't exist for Android's screen reader.
  input: { ...StyleSheet.absoluteFill, opacity: 0.01 },
});
