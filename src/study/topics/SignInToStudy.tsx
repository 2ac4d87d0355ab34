import { useTheme } from 'design-system';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { WideButton } from '#/widgets/WideButton';

/** Stands where the chapters were, for an owner whom the platform no longer knows. */
export function SignInToStudy() {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  return (
    <PagePlaceholder description={t('common.authPlaceholder')}>
      <WideButton
        title={t('login.loginAccount')}
        onPress={() => navigation.navigate('AuthStack')}
        style={{ marginTop: spacing.sds_16 }}
      />
    </PagePlaceholder>
  );
}
