/*
 * Lets a user sign in with a phone number or e-mail address and a password, with ways to password
 * recovery and to the SMS code. The form, the request and the navigation live in
 * `useLoginWithUserPass`; this screen connects them to the fields and buttons.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { AuthLayout } from '../layout/AuthLayout';
import { OrDivider } from '../login/OrDivider';
import { PhoneOrEmailField } from './PhoneOrEmailField';
import { RevealablePasswordField } from './RevealablePasswordField';
import { useLoginWithUserPass } from './useLoginWithUserPass';

export function LoginWithUserPassScreen({ route }: ScreenProps<'LoginWithUserPass'>) {
  // The plan chosen before signing in is optional, and so are the params themselves.
  const { form, errorMessage, captchaRef, submit, isSubmitting, openForgotPassword, goBack } =
    useLoginWithUserPass(route.params?.subscriptionPlanId);

  // Passed down as `inputRef`, so that the keyboard's "next" key on the first field can move the
  // focus here.
  const passwordField = useRef<TextInput>(null);

  // With `submitBehavior="submit"` the first field reports the key press without losing focus
  // itself, so the keyboard stays up while the focus moves to the password. The key on the
  // password field then runs the same `submit` as the button.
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
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <RevealablePasswordField
        {...form.field('password')}
        inputRef={passwordField}
        placeholder={t('common.password')}
        autoComplete="current-password"
        onSubmitEditing={submit}
      />
      <WideButton
        title={t('common.login')}
        size="xlg"
        disabled={!form.isValid}
        inProgress={isSubmitting}
        onPress={submit}
      />
      <WideButton
        title={t('login.forgetPassword')}
        appearance="textAction"
        onPress={openForgotPassword}
      />
      <OrDivider />
      <WideButton
        title={t('login.loginWithSmsCode')}
        size="xlg"
        variant="neutral"
        appearance="ghost"
        iconRight="Message"
        onPress={goBack}
      />
    </AuthLayout>
  );
}
