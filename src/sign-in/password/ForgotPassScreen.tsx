/*
 * Asks for a phone number or an e-mail address and passes it to `useForgotPass`, which sends the
 * request and picks the next screen.
 */
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { AuthLayout } from '../layout/AuthLayout';
import { PhoneOrEmailField } from './PhoneOrEmailField';
import { useForgotPass } from './useForgotPass';

export function ForgotPassScreen() {
  const { form, notice, captchaRef, send, isSending } = useForgotPass();

  // `notice` is spread because it holds either an error or an info message, under the names that
  // the layout takes.
  return (
    <AuthLayout
      showLogo
      title={t('login.passwordRecovery')}
      subtitle={t('login.passwordRecoverySubtitle')}
      captchaRef={captchaRef}
      {...notice}
    >
      <PhoneOrEmailField
        {...form.field('phoneOrEmail')}
        placeholder={t('login.mobileOrEmail')}
        onSubmitEditing={send}
      />
      <WideButton
        title={t('common.confirm')}
        size="xlg"
        disabled={!form.isValid}
        inProgress={isSending}
        onPress={send}
      />
    </AuthLayout>
  );
}
