/*
 * Edits the names for a certificate in a bottom sheet. The stored names go into a live form with
 * its validation schema, and saving sends the form's values to the profile. The caller hears of
 * the end through onSuccess or onClose and decides itself what is shown next, for the sheet
 * doesn't change its own visibility.
 */
import { AppBottomSheet, AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { EnglishNameInput } from '#/account/EnglishNameInput';
import type { PersonNames } from '#/account/nameRules';
import { useProfile } from '#/account/useProfile';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { accepted } from '#/core/http/accepted';
import { showSuccessMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { WideButton } from '#/widgets/WideButton';
import { certificatePersonalInfoValidationSchema } from './certificatePersonalInfoValidationSchema';

interface EditingProps {
  /**
   * Both the form's start and the measure of whether anything was changed.
   */
  initialValues: PersonNames;
  /** The user left without saving. */
  onClose: () => void;
  /**
   * Called once the profile has taken the names, after the message was shown.
   */
  onSuccess: () => void;
}

/** Changes the names that the certificate will bear, and with them the profile's. */
export const CertificatePersonalInfoEditSheet = ({
  visible,
  ...editing
}: EditingProps & { visible: boolean }) => (
  <AppBottomSheet visible={visible} onDropBackPress={editing.onClose}>
    <NamesForm {...editing} />
  </AppBottomSheet>
);

/** It lives as long as the sheet is open: each opening starts from the stored names. */
function NamesForm({ initialValues, onClose, onSuccess }: EditingProps) {
  const styles = useStyledTheme(createCertificatePersonalInfoEditSheetStyles);
  const { updateProfile } = useProfile();
  const form = useLiveForm(initialValues, certificatePersonalInfoValidationSchema);
  // Compares contents, not objects, so a name that is changed and then typed back counts as
  // unchanged and the button is disabled again. It relies on both objects listing their fields in
  // the same order.
  const isChanged = JSON.stringify(form.values) !== JSON.stringify(initialValues);

  const { run: save, isRunning: isSaving } = useAction(async () => {
    // The reply has to pass `accepted` before the message and onSuccess, or a refused change would
    // be announced as saved. The form stays filled when this throws, so the user can try again.
    accepted(await updateProfile(form.values));
    showSuccessMessage(t('successMessage.updateProfile'));
    onSuccess();
  });

  return (
    <View style={styles.form}>
      <ScreenHeader
        title={t('certificate.confirmInfo')}
        onBackPress={onClose}
        style={styles.header}
      />
      <AppText>{t('certificate.editInfoDesc')}</AppText>
      <AppInput {...form.field('first_name')} label={t('certificate.firstName')} />
      <AppInput {...form.field('last_name')} label={t('certificate.lastName')} />
      <EnglishNameInput {...form.field('last_name_en')} label={t('certificate.lastNameEn')} />
      <EnglishNameInput {...form.field('first_name_en')} label={t('certificate.firstNameEn')} />
      <WideButton
        title={t('certificate.saveChanges')}
        size="xlg"
        disabled={!form.isValid || !isChanged}
        inProgress={isSaving}
        onPress={save}
      />
    </View>
  );
}

/**
 * The header's own side and top padding is set to 0 to bring it in line with the fields below.
 */
const createCertificatePersonalInfoEditSheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.sds_16 },
    header: { paddingHorizontal: 0, paddingTop: 0 },
  });
