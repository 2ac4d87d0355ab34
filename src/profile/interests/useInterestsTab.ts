import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { accepted } from '#/core/http/accepted';
import { showUndoToast } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import type { UserProfile } from '#/core/records/UserProfile';
import { t } from '#/texts/t';
import { showMessageAtTop } from '../showMessageAtTop';
import { useProfileAction } from '../useProfileAction';
import { getChosenInterests, haveSameIds, type Interest, withInterests } from './interests';

/** Each change is stored at once, and shows before the platform has answered. */
export function useInterestsTab() {
  const { interestsList, userInfo, loaded, updateInBackground } = useProfile();
  /** As stored, in the order of choosing, which the profile doesn't keep. */
  const [stored, setStored] = useState<Interest[]>([]);
  /** As it will be once the platform has taken it. */
  const [unconfirmed, setUnconfirmed] = useState<Interest[] | null>(null);
  const [pendingId, setPendingId] = useState<number | null>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  const [searchVisible, setSearchVisible] = useState(false);

  // They also change without this tab: by an undo that was offered before it was left and opened anew.
  const inProfile = getChosenInterests(userInfo);
  if (loaded && !haveSameIds(stored, inProfile)) setStored(inProfile);

  const chosen = unconfirmed ?? stored;
  const selectedIds = new Set(chosen.map(({ id }) => id));

  const store = async (interests: Interest[]) => {
    const change = { interests: interests.map(({ id }) => id) };
    const patch = (profile: UserProfile) => withInterests(profile, interests);
    accepted(await updateInBackground(change, patch));
    setStored(interests);
  };

  const save = async (interests: Interest[]) => {
    setUnconfirmed(interests);
    // Another change may have been undone meanwhile.
    const settle = () => setUnconfirmed((latest) => (latest === interests ? null : latest));
    await store(interests).finally(settle);
  };

  const { run: restore } = useProfileAction(async (interests: Interest[]) => {
    setIsChoosing(true);
    await save(interests);
  });

  const { run: onToggleInterest } = useProfileAction(async (interest: Interest) => {
    const isInView = notePage();
    const { id, name = '' } = interest;
    const isAdded = !selectedIds.has(id);
    const next = isAdded ? [...chosen, interest] : chosen.filter((other) => other.id !== id);
    if (isAdded) setIsChoosing(true);
    setPendingId(id);
    await save(next).finally(() => setPendingId(null));

    if (isAdded) {
      if (isInView()) showMessageAtTop(t('profile.interestAdded', { name }));
      return;
    }
    if (next.length === 0) setIsChoosing(false);
    showUndoToast({
      message: t('profile.interestRemoved', { name }),
      actionLabel: t('profile.favoritesUndo'),
      onUndo: () => void restore(chosen),
    });
  });

  return {
    showEmpty: loaded && chosen.length === 0 && !isChoosing,
    interests: interestsList,
    displayInterests: [...chosen, ...interestsList.filter(({ id }) => !selectedIds.has(id))],
    selectedIds,
    pendingId,
    onToggleInterest,
    onAddPress: () => setIsChoosing(true),
    searchVisible,
    onOpenSearch: () => setSearchVisible(true),
    onCloseSearch: () => setSearchVisible(false),
  };
}
