/*
 * Holds the state behind the page for editing personal details. It turns the known profile into
 * texts for the form, finds the title of the chosen gender, and saves. Submitting checks the form
 * first; then the update is sent, success is told and the page is left, in that order. If the
 * update fails, the later steps are skipped, so the user stays on the page.
 */
import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { accepted } from '#/core/http/accepted';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProfileUser } from '#/core/records/UserProfile';
import { useLastKnown } from '#/core/useLastKnown';
import { t } from '#/texts/t';
import { showMessageAtTop } from '../showMessageAtTop';
import { useProfileAction } from '../useProfileAction';
import { editPersonalInfoSchema, type PersonalInfo } from './editPersonalInfoSchema';

export function useEditPersonalInfoScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const { gendersList, updateProfile } = profile;
  const userInfo = useLastKnown(profile.userInfo);
  // Without a known profile the empty object stands in, and the defaults of `toPersonalInfo` make
  // each field blank.
  const form = useLiveForm(toPersonalInfo(userInfo ?? {}), editPersonalInfoSchema);
  const [genderVisible, setGenderVisible] = useState(false);

  const { run: save, isRunning: saving } = useProfileAction(async () => {
    accepted(await updateProfile(form.values));
    showMessageAtTop(t('successMessage.updateProfile'));
    navigation.goBack();
  });

  return {
    form,
    gendersList,
    genderLabel: gendersList.find(({ id }) => id === form.values.gender)?.title ?? '',
    genderVisible,
    setGenderVisible,
    request: profile.request,
    saving,
    onSubmit() {
      if (form.check()) save();
    },
    onGoBack: navigation.goBack,
  };
}

/**
 * Gender and national code become texts: 2 turns into '2', and a missing value into '' where
 * `String` alone would give 'undefined'. The gender's title is found with `===`, so its type has
 * to match that of the ids in the list.
 */
const toPersonalInfo = ({
  first_name = '',
  last_name = '',
  first_name_en = '',
  last_name_en = '',
  gender,
  national_code,
}: ProfileUser): PersonalInfo => ({
  first_name,
  last_name,
  first_name_en,
  last_name_en,
  // The platform writes 0 for what it doesn't know.
  gender: String(gender || ''),
  national_code: String(national_code || ''),
});
