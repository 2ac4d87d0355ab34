/*
 * Cleans what is typed into a phone number or e-mail address before handing it on, and adapts the
 * digits and the error to the current value.
 */
import { AppInput } from 'design-system';
import type { ComponentProps } from 'react';
import { getPhoneOrEmailInstantError } from '#/core/validation/phoneOrEmailErrors';
import { isNumericOrPhoneAttempt, toMobileOrEmailInput } from '#/core/validation/validators';
import { t } from '#/texts/t';

/**
 * Both are required here, since the field reads `value` on each render and calls `onChangeText`
 * without a check.
 */
interface PhoneOrEmailFieldProps extends ComponentProps<typeof AppInput> {
  value: string;
  onChangeText: (text: string) => void;
}

/** Says at once when the text is going wrong, and the rest when it is left. */
export const PhoneOrEmailField = ({
  errorMessage,
  onChangeText,
  ...field
}: PhoneOrEmailFieldProps) => (
  <AppInput
    {...field}
    size="lg"
    textAlign="left"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="username"
    forcePersianNumbers={isNumericOrPhoneAttempt(field.value)}
    errorMessage={t(getPhoneOrEmailInstantError(field.value)) || errorMessage}
    onChangeText={(text) => onChangeText(toMobileOrEmailInput(text))}
  />
);
