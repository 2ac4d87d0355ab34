import { AppInput } from 'design-system';
import type { ComponentProps } from 'react';
import { toMobileInput } from '#/core/validation/validators';

interface MobileFieldProps extends ComponentProps<typeof AppInput> {
  onChangeText: (mobile: string) => void;
}

/** Takes a mobile number in whichever way it is written, and gives it as "0912…". */
export const MobileField = ({ onChangeText, ...input }: MobileFieldProps) => (
  <AppInput
    {...input}
    size="lg"
    keyboardType="phone-pad"
    autoComplete="tel"
    textAlign="left"
    onChangeText={(text) => onChangeText(toMobileInput(text))}
  />
);
