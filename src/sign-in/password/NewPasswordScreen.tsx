/*
 * Takes a new password twice and shows beside it which rules are kept so far. `useNewPassword`
 * receives the link's params and supplies the fields, the rules and the outcome of the request,
 * which can turn the whole page into the expired-link page.
 */
import { View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { AuthLayout } from '../layout/AuthLayout';
import { ExpiredLink } from './ExpiredLink';
import { LatinPasswordField } from './LatinPasswordField';
import { useNewPassword } from './useNewPassword';
import { ValidationRuleItem } from './ValidationRuleItem';

export function NewPasswordScreen({ route }: ScreenProps<'NewPassword'>) {
  const { field, rules, isExpired, errorMessage, changePassword, isChanging } = useNewPassword(
    route.params,
  );

  // Stands after the hook, since hooks have to run in the same order on each render, and expiry
  // may come to light only with the reply.
  if (isExpired) return <ExpiredLink />;
  // The button waits for the same rules that the list shows, so a disabled button has at least one
  // unkept rule in view.
  return (
    <AuthLayout
      showLogo
      title={t('login.newPasswordTitle')}
      subtitle={t('login.newPasswordSubtitle')}
      errorMessage={errorMessage}
    >
      <LatinPasswordField {...field('password')} placeholder={t('common.password')} />
      <LatinPasswordField {...field('repeatPass')} placeholder={t('login.repeatPassword')} />
      <View>
        {rules.map(({ textKey, isKept }) => (
          <ValidationRuleItem key={textKey} text={t(textKey)} isKept={isKept} />
        ))}
      </View>
      <WideButton
        title={t('login.changePassword')}
        size="xlg"
        disabled={!rules.every(({ isKept }) => isKept)}
        inProgress={isChanging}
        onPress={changePassword}
      />
    </AuthLayout>
  );
}
