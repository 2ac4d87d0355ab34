import { AppInput } from 'design-system';
import type { ComponentProps } from 'react';
import { t } from '#/texts/t';

interface ContactFieldProps extends ComponentProps<typeof AppInput> {
  isConfirmed: boolean;
  isVerifying: boolean;
  /** Missing while the text is nothing that could be confirmed. */
  onVerify?: () => void;
}

/** A way to reach the user, with the button that has it confirmed. Once it is, it stays as it is. */
export function ContactField({ isConfirmed, isVerifying, onVerify, ...input }: ContactFieldProps) {
  const button: ComponentProps<typeof AppInput>['buttonProps'] = isConfirmed
    ? { title: t('profile.verified'), variant: 'success', appearance: 'ghost' }
    : onVerify && {
        title: t('login.actionButton'),
        variant: 'neutral',
        appearance: 'ghost',
        inProgress: isVerifying,
        onPress: onVerify,
      };
  return <AppInput {...input} size="md" readOnly={isConfirmed} buttonProps={button} />;
}
