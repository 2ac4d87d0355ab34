import { useState } from 'react';
import type { TextInputProps } from 'react-native';

type FocusHandlers = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/** Whether a text field has the focus, and the handlers by which it tells. */
export function useFocus({ onFocus, onBlur }: FocusHandlers) {
  const [isFocused, setIsFocused] = useState(false);
  const handlers: FocusHandlers = {
    onFocus(event) {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
  return [isFocused, handlers] as const;
}
