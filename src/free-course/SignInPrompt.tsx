/*
 * Shows a caller's text above a button that leads to the sign-in screens. It does not check
 * whether the user is signed in; Comments, for one, renders it for guests only.
 */
import { AppText } from 'design-system';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';

/** Says what signing in is good for, and leads there. */
export function SignInPrompt({ text }: { text: string }) {
  const navigation = useAppNavigation();
  return (
    <>
      <AppText variant="Body_sm" color="secondary">
        {text}
      </AppText>
      <WideButton
        title={t('freeCourse.loginOrSignUp')}
        appearance="outline"
        onPress={() => navigation.navigate('AuthStack')}
      />
    </>
  );
}
