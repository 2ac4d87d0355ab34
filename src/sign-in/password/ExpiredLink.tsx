import { AppButton } from 'design-system';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { AuthLayout } from '../layout/AuthLayout';

/** The page of a mailed link that came too late. */
export function ExpiredLink() {
  const navigation = useAppNavigation();

  return (
    <AuthLayout
      showLogo
      showBack={false}
      title={t('login.recoveryLinkExpiredTitle')}
      titleIcon="Clockclose"
      subtitle={t('login.recoveryLinkExpiredSubtitle')}
    >
      <AppButton
        title={t('login.requestNewLink')}
        size="xlg"
        width="full"
        onPress={() => navigation.replace('ForgotPass')}
      />
      <AppButton
        title={t('login.returnBack')}
        size="xlg"
        width="full"
        appearance="outline"
        onPress={() => navigation.replace('Login')}
      />
    </AuthLayout>
  );
}
