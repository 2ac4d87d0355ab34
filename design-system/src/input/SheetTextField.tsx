import { KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ComponentType, type Ref, useEffect } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { TextInput as GestureTextInput } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../layer/useKeyboardHeight';
import { useFocus } from './useFocus';

type FieldProps = TextInputProps & { ref?: Ref<TextInput> };

const Field = GestureTextInput as ComponentType<FieldProps>;

/**
 * A text field that moves its sheet with the keyboard. The library's own takes the window for the screen,
 * and in half of one adds the other half to the keyboard.
 */
export function SheetTextField({ onFocus, onBlur, ...field }: FieldProps) {
  const [isFocused, focusHandlers] = useFocus({ onFocus, onBlur });
  const { animatedKeyboardState } = useBottomSheetInternal();
  const keyboard = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    if (!isFocused || !keyboard) return;
    // The sheet itself learns when the keyboard goes.
    animatedKeyboardState.set((state) => ({
      ...state,
      status: KEYBOARD_STATUS.SHOWN,
      height: keyboard + bottom,
      easing: 'keyboard',
      duration: 0,
    }));
  }, [isFocused, keyboard, bottom, animatedKeyboardState]);

  return <Field {...field} {...focusHandlers} />;
}
