/*
 * Tells that a recovery link has expired and offers a new link or the login page. It is rendered
 * in place of another screen's content, so it acts on that screen's route.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { AuthLayout } from '../layout/AuthLayout';

/** The page of a mailed link that came too late. */
export function ExpiredLink() {
  const navigation = useAppNavigation();

  // Both buttons replace the route instead of pushing, so that going back does not lead to the
  // dead link again.
  return (
    <AuthLayout
      showLogo
      showBack={false}
      title={t('login.recoveryLinkExpiredTitle')}
      titleIcon="Clockclose"
      subtitle={t('login.recoveryLinkExpiredSubtitle')}
    >
      <WideButton
        title={t('login.requestNewLink')}
        size="xlg"
        onPress={() => navigation.replace('ForgotPass')}
      />
      <WideButton
        title={t('login.returnBack')}
        size="xlg"
        appearance="outline"
        onPress={() => navigation.replace('Login')}
      />
    </AuthLayout>
  );
}
