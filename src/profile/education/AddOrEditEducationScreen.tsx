import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AppCheckBox } from '#/widgets/older-kit/AppCheckBox';
import { Input } from '#/widgets/older-kit/Input';
import { Select } from '#/widgets/older-kit/Select';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { DatePickerSheet } from './DatePickerSheet';
import { SearchableDropDown } from './SearchableDropDown';
import { type Picker, useAddOrEditEducation } from './useAddOrEditEducation';

export function AddOrEditEducationScreen({ route }: ScreenProps<'AddOrEditEducation'>) {
  const styles = useStyledTheme(createPersonalInfoScreenStyles);
  const education = useAddOrEditEducation(route.params?.educationItem);
  const { form, pickers, choose, request } = education;
  const { degree, start_date, end_date } = form.values;

  /** What shows a choice that is made in a sheet. */
  const choiceOf = (name: Picker) => ({
    placeholder: t('common.select'),
    value: form.values[name],
    errorMessage: form.field(name).errorMessage,
    dropDownVisible: false,
    onPress: () => pickers.open(name),
  });

  if (request.failure) return <AwaitedContent {...request} />;
  return (
    <View style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <Input {...form.field('name')} mode="outlined" placeholder={t('profile.universityName')} />
        <Select {...choiceOf('field')} label={t('profile.field')} data={education.educationsList} />
        <Select {...choiceOf('degree')} label={t('profile.grade')} data={education.degreeList} />
        <Select
          {...choiceOf('start_date')}
          label={t('profile.startDate')}
          data={[{ id: start_date, title: start_date }]}
        />
        <Select
          {...choiceOf('end_date')}
          label={t('profile.endDate')}
          data={[{ id: end_date, title: end_date }]}
        />
        <AppCheckBox
          title={t('profile.studying')}
          checked={form.values.continue && !end_date}
          disabled={!!end_date}
          onChange={(isOngoing) => form.setValue('continue', isOngoing)}
        />
      </ScrollView>
      <WideButton
        title={t('profile.acceptAndSave')}
        color="secondary"
        inProgress={education.isBusy}
        onPress={education.save}
        style={styles.save}
      />
      <SearchableDropDown
        {...pickers.propsOf('field')}
        title={t('profile.field')}
        icon="diploma"
        data={education.educationsList}
        onSelect={(id) => choose('field', id)}
      />
      <DataPickerSheet
        {...pickers.propsOf('degree')}
        title={t('profile.grade')}
        icon="Graduated"
        snapPoint="35%"
        data={education.degreeList}
        value={degree}
        onChange={(id) => choose('degree', id)}
      />
      <DatePickerSheet
        {...monthPicker}
        visible={pickers.sheet === 'start_date'}
        headerTitle={t('profile.startDate')}
        buttonTitle={t('profile.registerStartDate')}
        value={start_date}
        onChange={education.pickStart}
        onCloseSheet={() => pickers.close('start_date')}
      />
      <DatePickerSheet
        {...monthPicker}
        visible={pickers.sheet === 'end_date'}
        headerTitle={t('profile.endDate')}
        buttonTitle={t('profile.registerEndDate')}
        value={end_date}
        onChange={education.pickEnd}
        onCloseSheet={() => pickers.close('end_date')}
      />
    </View>
  );
}

const monthPicker = {
  icon: 'calendar-circle-user',
  yearWidth: '42%',
  monthWidth: '55%',
  hasDay: false,
} as const;

const createPersonalInfoScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    fields: { gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    save: { margin: spacing.sizeSpacing4 },
  });
