/*
 * Lays out the change of password as a full page, while useChangePassword holds the values, the
 * rules and the request. Each input gets its props from form.field by the name of its value, and
 * the list below shows which rules are kept so far. A refusal is shown above the fields, and a
 * success leaves the page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { showSuccessMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { useFootBar } from '#/widgets/useFootBar';
import { AppAlert } from './AppAlert';
import { pageRules } from './changePasswordRules';
import { LiveError } from './LiveError';
import { OutlinedPasswordField } from './OutlinedPasswordField';
import { useChangePassword } from './useChangePassword';

/** The older way to another password, which only a banner still opens. */
export function ChangePasswordScreen() {
  const styles = useStyledTheme(createChangePasswordScreenStyles);
  const navigation = useAppNavigation();
  // The page is shown for as long as it is mounted, so isShown is fixed here, where the sheet
  // passes its visible flag.
  const form = useChangePassword({
    isShown: true,
    rules: pageRules,
    report: { screen: 'Change Password Screen', Msg: 'Change Pass Failed' },
    // Goes back at once, so the success is told through the app's messages and not within the
    // page.
    onChanged() {
      showSuccessMessage(t('successMessage.changePass'));
      navigation.goBack();
    },
  });

  // Taps are handled while the keyboard is open, so the eye of a field works without closing it
  // first. The button stands outside the scrolling part and needs a current password besides the
  // rules: with every rule kept but that field empty, it stays disabled.
  return (
    <View style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {!!form.refusal && <AppAlert type="error" iconName="circle-xmark" title={form.refusal} />}
        <OutlinedPasswordField
          {...form.field('old_password')}
          placeholder={t('profile.currentPass')}
        />
        <OutlinedPasswordField {...form.field('password')} placeholder={t('profile.newPass')} />
        <OutlinedPasswordField
          {...form.field('password_confirmation')}
          placeholder={t('profile.repeatNewPass')}
        />
        <View style={styles.rules}>
          {form.rules.map(({ textKey, isKept }) => (
            <LiveError key={textKey} title={t(textKey)} isValidCondition={isKept} />
          ))}
        </View>
      </ScrollView>
      <View {...useFootBar()} style={styles.footer}>
        <WideButton
          title={t('profile.changePass')}
          color="secondary"
          disabled={!form.areRulesKept || !form.values.old_password}
          inProgress={form.isChanging}
          onPress={form.change}
        />
      </View>
    </View>
  );
}

/**
 * The screen fills its parent, and the footer below the scroll view has the same background.
 */
const createChangePasswordScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    fields: { gap: spacing.sizeSpacing5, padding: spacing.sizeSpacing4 },
    rules: { gap: spacing.sizeSpacing2 },
    footer: { padding: spacing.sizeSpacing4, backgroundColor: color.background },
  });
