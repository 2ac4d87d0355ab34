/*
 * Lays out the form for editing personal details: a scrolling column of fields, a footer with two
 * buttons, and a sheet for picking the gender. State, checks and saving come from
 * `useEditPersonalInfoScreen`, and the text inputs bind to its form by field name. Gender takes
 * another path: a read-only input inside a pressable field opens the sheet, and the choice is
 * written back into the form. Fields and footer sit inside `AwaitedContent`, which is given the
 * profile request; header and sheet stand outside it.
 */
import { AppButton, AppInput, AppText, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EnglishNameInput } from '#/account/EnglishNameInput';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { FieldButton } from '#/widgets/FieldButton';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { useFootBar } from '#/widgets/useFootBar';
import { useEditPersonalInfoScreen } from './useEditPersonalInfoScreen';

/**
 * `useFootBar` is a hook called within the returned JSX, so no early return may be put before it.
 * The header's back button and the footer's second button both leave without saving.
 */
export function EditPersonalInfoScreen() {
  const styles = useStyledTheme(createEditPersonalInfoScreenStyles);
  const info = useEditPersonalInfoScreen();
  const { form, saving } = info;
  // Shared by the choice and by the dismissal of the sheet, which leaves the form as it was.
  const closeGenders = () => info.setGenderVisible(false);

  return (
    <>
      <ScreenHeader title={t('profile.editPersonalInfo')} onBackPress={info.onGoBack} />
      <AwaitedContent {...info.request}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <AppText variant="Title_lg">{t('profile.personalInfo')}</AppText>
          <AppInput {...form.field('first_name')} label={t('profile.fName')} />
          <AppInput {...form.field('last_name')} label={t('profile.lName')} />
          <EnglishNameInput {...form.field('first_name_en')} label={t('profile.fNameEnShort')} />
          <EnglishNameInput {...form.field('last_name_en')} label={t('profile.lNameEnShort')} />
          <FieldButton
            label={`${t('profile.gender')}: ${info.genderLabel}`}
            onPress={() => info.setGenderVisible(true)}
          >
            <AppInput
              label={t('profile.gender')}
              value={info.genderLabel}
              iconLeft="ArrowDown2"
              editable={false}
              tabIndex={-1}
            />
          </FieldButton>
          {/* The platform wants the digits as they were typed. */}
          <AppInput
            {...form.field('national_code')}
            label={t('profile.nationalCode')}
            keyboardType="number-pad"
          />
        </ScrollView>
        <View {...useFootBar()} style={styles.footer}>
          <AppButton
            title={t('folders.submitEdit')}
            size="lg"
            inProgress={saving}
            onPress={info.onSubmit}
            style={styles.button}
          />
          <AppButton
            title={t('common.optOut')}
            size="lg"
            variant="neutral"
            appearance="outline"
            disabled={saving}
            onPress={info.onGoBack}
            style={styles.button}
          />
        </View>
      </AwaitedContent>
      <DataPickerSheet
        visible={info.genderVisible}
        title={t('profile.gender')}
        data={info.gendersList}
        value={form.values.gender}
        chosenColor="onBrandLight"
        onChange={(id) => {
          // The sheet hands over an id, not a title. Only the id is stored; `info.genderLabel` is
          // looked up from it on the next render, so the field's text follows without a second
          // update.
          form.setValue('gender', id);
          closeGenders();
        }}
        onClose={closeGenders}
      />
    </>
  );
}

/**
 * `flex: 1` on both buttons splits the footer evenly, however long their titles are.
 */
const createEditPersonalInfoScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    footer: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_12,
      padding: spacing.sds_16,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
    button: { flex: 1 },
  });
