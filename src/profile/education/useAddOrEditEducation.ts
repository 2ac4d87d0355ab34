import { educationOf, toWrittenEducation } from '#/account/mergeProfile';
import { useProfile } from '#/account/useProfile';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { accepted } from '#/core/http/accepted';
import { showSuccessMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { EducationEntry } from '#/core/records/UserProfile';
import { t } from '#/texts/t';
import { useSheets } from '#/widgets/sheets/useSheets';
import { showMessageAtTop } from '../showMessageAtTop';
import { useProfileAction } from '../useProfileAction';
import { AddEducationValidationSchema, type EducationForm } from './AddEducationValidationSchema';
import { findEntry } from './findEntry';
import { isBefore } from './jalaliDates';

export type Picker = 'field' | 'degree' | 'start_date' | 'end_date';

export function useAddOrEditEducation(edited?: EducationEntry) {
  const navigation = useAppNavigation();
  const profile = useProfile({ revalidateOnFocus: false });
  const { userInfo, degreeList, educationsList, loaded, updateProfile } = profile;
  const form = useLiveForm(toForm(edited), AddEducationValidationSchema);
  const pickers = useSheets<Picker>();
  const { start_date, end_date } = form.values;

  const choose = (name: Picker, value: string) => {
    form.setValue(name, value);
    pickers.close();
  };

  const { run: save, isRunning } = useProfileAction(async () => {
    const { name, field, degree } = form.values;
    const entries = educationOf(userInfo);
    const place = edited ? findEntry(entries, edited) : -1;
    const entry = { name, field, degree, start_date, end_date, type: 'university' };
    const education =
      place < 0
        ? [...entries, entry]
        : entries.map((old, index) => (index === place ? entry : old));
    accepted(await updateProfile({ education: education.map(toWrittenEducation) }));
    showSuccessMessage(t('successMessage.updateEducation'));
    navigation.goBack();
  });

  return {
    request: profile.request,
    form,
    degreeList,
    educationsList,
    pickers,
    choose,
    pickStart(date: string) {
      if (!end_date || isBefore(date, end_date)) return choose('start_date', date);
      pickers.close();
      showMessageAtTop(t('profile.startDateError'));
    },
    pickEnd(date: string) {
      if (!start_date || isBefore(start_date, date)) return choose('end_date', date);
      pickers.close();
      showMessageAtTop(t('profile.endDateError'));
    },
    save() {
      if (form.check()) save();
    },
    isBusy: isRunning || !loaded,
  };
}

const toForm = ({
  name = '',
  field = '',
  degree = '',
  start_date = '',
  end_date = '',
}: EducationEntry = {}): EducationForm => ({
  name,
  field,
  degree,
  start_date,
  end_date,
  continue: !end_date,
});
