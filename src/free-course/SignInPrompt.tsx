import { AppButton, AppText } from 'design-system';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';

/** Says what signing in is good for, and leads there. */
export function SignInPrompt({ text }: { text: string }) {
  const navigation = useAppNavigation();
  return (
    <>
      <AppText variant="Body_sm" color="secondary">
        {text}
      </AppText>
      <AppButton
        title={t('freeCourse.loginOrSignUp')}
        appearance="outline"
        size="lg"
        width="full"
        onPress={() => navigation.navigate('AuthStack')}
      />
    </>
  );
}
