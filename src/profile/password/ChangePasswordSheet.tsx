/*
 * Offers the change of password in a bottom sheet, with its own set of rules and the same
 * useChangePassword hook as the full page. The hook's values and errors flow into the fields, and
 * the sheet's primary button sends them. A refusal is shown at the current password, and goes as
 * soon as that field is edited.
 */
import { AppBottomSheet, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { showMessageAtTop } from '../showMessageAtTop';
import { sheetRules } from './changePasswordRules';
import { PasswordField } from './PasswordField';
import { RuleItem } from './RuleItem';
import { useChangePassword } from './useChangePassword';

interface ChangePasswordSheetProps {
  /**
   * Also passed to the hook as isShown, because this component can be mounted while the sheet is
   * hidden.
   */
  visible: boolean;
  /**
   * Has to make visible false: the sheet keeps no such state of its own. It is called on
   * cancelling, on a press on the backdrop and after a success.
   */
  onClose: () => void;
}

export function ChangePasswordSheet({ visible, onClose }: ChangePasswordSheetProps) {
  const styles = useStyledTheme(createChangePasswordSheetStyles);
  const form = useChangePassword({
    isShown: visible,
    rules: sheetRules,
    report: { screen: 'Change Password Sheet' },
    onChanged() {
      showMessageAtTop(t('successMessage.changePass'));
      onClose();
    },
  });
  // Held apart because its error and its change handler are both extended below.
  const current = form.field('old_password');

  // The props written after the spread replace those from current. A refusal comes before the
  // field's own error, and an empty one lets that error through.
  return (
    <AppBottomSheet
      visible={visible}
      title={t('profile.changePass')}
      onDropBackPress={onClose}
      actionButtons={{
        primary: {
          title: t('profile.changePass'),
          size: 'lg',
          disabled: !form.areRulesKept,
          inProgress: form.isChanging,
          onPress: form.change,
        },
        secondary: {
          title: t('common.optOut'),
          size: 'lg',
          variant: 'neutral',
          appearance: 'ghost',
          disabled: form.isChanging,
          onPress: onClose,
        },
      }}
    >
      <View style={styles.fields}>
        <PasswordField
          {...current}
          label={t('profile.currentPassLabel')}
          errorMessage={form.refusal || current.errorMessage}
          onChangeText={(text) => {
            // The refusal belongs to what was sent, not to what is being typed now.
            form.forgetRefusal();
            current.onChangeText(text);
          }}
        />
        <PasswordField
          {...form.field('password')}
          label={t('profile.newPassLabel')}
          textAlign="left"
        />
        <PasswordField
          {...form.field('password_confirmation')}
          label={t('profile.repeatNewPassLabel')}
          textAlign="left"
        />
        <View style={styles.rules}>
          {form.rules.map(({ textKey, isKept }) => (
            <RuleItem key={textKey} label={t(textKey)} valid={isKept} />
          ))}
        </View>
      </View>
    </AppBottomSheet>
  );
}

const createChangePasswordSheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    fields: { gap: spacing.sds_12 },
    rules: { gap: spacing.sds_8 },
  });
