/*
 * Wraps the design system's input for passwords and filters each change before the parent sees it.
 * A warning about the keyboard takes precedence over the parent's own error.
 */
import { AppInput } from 'design-system';
import { type ComponentProps, useState } from 'react';
import { containsPersianLetters, removePersianLetters } from '#/core/validation/validators';
import { t } from '#/texts/t';

/** What a Persian keyboard types into it stays out, and the field says why. */
export function LatinPasswordField({
  errorMessage,
  secureTextEntry = true,
  onChangeText,
  ...field
}: ComponentProps<typeof AppInput>) {
  // Kept as state, because the filtered value no longer shows that Persian letters were typed.
  const [isKeyboardPersian, setIsKeyboardPersian] = useState(false);

  return (
    <AppInput
      {...field}
      size="lg"
      textAlign="left"
      autoCapitalize="none"
      autoCorrect={false}
      forcePersianNumbers={false}
      secureTextEntry={secureTextEntry}
      errorMessage={
        isKeyboardPersian ? t('login.validation.switchKeyboardToEnglish') : errorMessage
      }
      onChangeText={(text) => {
        // Judged by the raw text, so the next change without such letters takes the warning away.
        setIsKeyboardPersian(containsPersianLetters(text));
        onChangeText?.(removePersianLetters(text));
      }}
    />
  );
}
