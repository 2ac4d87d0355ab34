import { useState } from 'react';
import { educationOf, toWrittenEducation } from '#/account/mergeProfile';
import { useProfile } from '#/account/useProfile';
import { accepted } from '#/core/http/accepted';
import { showSuccessMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { EducationEntry } from '#/core/records/UserProfile';
import { t } from '#/texts/t';
import { useProfileAction } from '../useProfileAction';
import { findEntry } from './findEntry';

export function useEducationScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const { userInfo, degreeList, educationsList, loaded, updateProfile } = profile;
  /** The entry whose actions are offered. */
  const [opened, setOpened] = useState<EducationEntry | null>(null);
  const entries = educationOf(userInfo);

  const { run: remove, isRunning: isRemoving } = useProfileAction(async () => {
    if (!opened) return;
    const place = findEntry(entries, opened);
    const rest = entries.filter((_, index) => index !== place);
    accepted(await updateProfile({ education: rest.map(toWrittenEducation) }));
    showSuccessMessage(t('successMessage.removeEducation'));
    setOpened(null);
  });

  return {
    entries,
    degreeList,
    educationsList,
    isLoading: isRemoving || !loaded,
    request: profile.request,
    opened,
    open: setOpened,
    close: () => setOpened(null),
    add: () => navigation.navigate('AddOrEditEducation'),
    edit() {
      if (opened) navigation.navigate('AddOrEditEducation', { educationItem: opened });
      setOpened(null);
    },
    remove,
    isRemoving,
  };
}
