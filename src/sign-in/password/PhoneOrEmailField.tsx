import { AppInput } from 'design-system';
import type { ComponentProps } from 'react';
import { getPhoneOrEmailInstantError } from '#/core/validation/phoneOrEmailErrors';
import { isNumericOrPhoneAttempt } from '#/core/validation/validators';
import { t } from '#/texts/t';

interface PhoneOrEmailFieldProps extends ComponentProps<typeof AppInput> {
  value: string;
}

/** Says at once when the text is going wrong, and the rest when it is left. */
export const PhoneOrEmailField = ({ errorMessage, ...field }: PhoneOrEmailFieldProps) => (
  <AppInput
    {...field}
    size="lg"
    textAlign="left"
    autoCapitalize="none"
    autoCorrect={false}
    forcePersianNumbers={isNumericOrPhoneAttempt(field.value)}
    errorMessage={t(getPhoneOrEmailInstantError(field.value)) || errorMessage}
  />
);
