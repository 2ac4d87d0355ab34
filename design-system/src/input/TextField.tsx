import { type Ref, useLayoutEffect, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { SheetTextField } from './SheetTextField';

interface TextFieldProps extends TextInputProps {
  /** Keeps the sheet that the field stands in above the keyboard. */
  inSheet?: boolean;
  ref?: Ref<TextInput>;
}

/**
 * What every field types into. To a sheet or a modal its owner's text comes one drawing late: until then
 * the field shows what was typed, or its former text would come back for a moment and take the cursor along.
 */
export function TextField({ inSheet = false, value, onChangeText, ...field }: TextFieldProps) {
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => setTyped(undefined), [typed]);

  const Field = inSheet ? SheetTextField : TextInput;
  return (
    <Field
      {...field}
      value={value === undefined ? value : (typed ?? value)}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(text);
      }}
    />
  );
}
