/*
 * Lets the user edit the chosen topics and send them in one go. Edits are kept as a map of
 * differences from the profile, and the chosen ids are worked out from both on each render. Saving
 * sends the whole list, and only a save that went through empties the map and leaves the screen.
 */
import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { accepted } from '#/core/http/accepted';
import { showSuccessMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { useProfileAction } from '../useProfileAction';
import { getChosenInterests } from './interests';

export function useInterestsScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile({ revalidateOnFocus: false });
  const { userInfo, interestsList, loaded, updateProfile } = profile;
  const [staged, setStaged] = useState<ReadonlyMap<number, 'add' | 'remove'>>(new Map());

  const current = getChosenInterests(userInfo).map(({ id }) => id);
  // An id staged as added that the profile has gained meanwhile is skipped, so it isn't listed
  // twice.
  const added = [...staged.keys()].filter(
    (id) => staged.get(id) === 'add' && !current.includes(id),
  );
  const chosen = [
    ...current.filter((id) => staged.get(id) !== 'remove'),
    ...added.sort((one, other) => one - other),
  ];

  const { run: save, isRunning: saving } = useProfileAction(async () => {
    if (!userInfo) return;
    accepted(await updateProfile({ interests: chosen }));
    setStaged(new Map());
    showSuccessMessage(t('successMessage.updateInterest'));
    navigation.goBack();
  });

  return {
    interests: interestsList.map(({ id, name }) => ({
      id,
      name,
      isSelected: chosen.includes(id),
    })),
    toggle: useLatestCallback((id: number) => {
      const next = new Map(staged);
      // A second tap takes the staged change back: with 5 stored, the first stages 'remove', the
      // next deletes that entry, and hasChanges is false again.
      if (!next.delete(id)) next.set(id, current.includes(id) ? 'remove' : 'add');
      setStaged(next);
    }),
    count: chosen.length,
    hasChanges: staged.size > 0,
    save,
    isBusy: saving || !loaded,
    request: profile.request,
  };
}
