import { AppButton } from 'design-system';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AuthLayout } from '../layout/AuthLayout';
import { OrDivider } from '../login/OrDivider';
import { PhoneOrEmailField } from './PhoneOrEmailField';
import { RevealablePasswordField } from './RevealablePasswordField';
import { useLoginWithUserPass } from './useLoginWithUserPass';

export function LoginWithUserPassScreen({ route }: ScreenProps<'LoginWithUserPass'>) {
  const { form, errorMessage, captchaRef, submit, isSubmitting, openForgotPassword, goBack } =
    useLoginWithUserPass(route.params?.subscriptionPlanId);

  return (
    <AuthLayout
      showLogo
      title={t('login.loginWithPassword')}
      subtitle={t('login.loginWithPasswordSubtitle')}
      errorMessage={errorMessage}
      captchaRef={captchaRef}
    >
      <PhoneOrEmailField
        {...form.field('phoneOrEmail')}
        placeholder={t('login.emailOrPhoneNumber')}
      />
      <RevealablePasswordField
        {...form.field('password')}
        placeholder={t('common.password')}
        onSubmitEditing={submit}
      />
      <AppButton
        title={t('common.login')}
        size="xlg"
        width="full"
        disabled={!form.isValid}
        inProgress={isSubmitting}
        onPress={submit}
      />
      <AppButton
        title={t('login.forgetPassword')}
        size="lg"
        width="full"
        appearance="textAction"
        onPress={openForgotPassword}
      />
      <OrDivider />
      <AppButton
        title={t('login.loginWithSmsCode')}
        size="xlg"
        width="full"
        variant="neutral"
        appearance="ghost"
        iconRight="Message"
        onPress={goBack}
      />
    </AuthLayout>
  );
}
