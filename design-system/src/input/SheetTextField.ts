import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import type { ComponentType, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A text field that moves its sheet with the keyboard. */
export const SheetTextField = BottomSheetTextInput as ComponentType<
  TextInputProps & { ref?: Ref<TextInput> }
>;
