import { useEffect, useRef, useState } from 'react';
import { commonApi } from '#/core/api/commonApi';
import { navigationRef } from '#/core/navigation/navigationRef';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { storage } from '#/core/storage';
import { installedBuild } from '#/platform/installedBuild';
import { decideOnUpdate } from './updatePolicy';

const decide = (notice: AppUpdateInfo) =>
  decideOnUpdate({
    notice,
    installedBuild,
    lastOffer: storage.getLastShowedUpdate(),
    now: Date.now(),
  });

const isSame = (notice: AppUpdateInfo, other: AppUpdateInfo | null) =>
  notice.nonce === other?.nonce && notice.target_version === other?.target_version;

/** Asks the platform once a run for a newer build; until it has answered the last notice holds. */
export function useAppUpdate() {
  const [storedNotice] = useState(() => storage.getAppUpdateObject());
  // Kept here: a change of user empties the cache, but is no reason to offer the same build again.
  const [answer, setAnswer] = useState<AppUpdateInfo | null>(null);
  const { data: reply } = useRequestImmutable(answer ? null : commonApi.checkForHardUpdate(), {
    revalidateOnFocus: false,
  });
  if (reply?.status && !answer) setAnswer(reply);
  const notice = answer ?? storedNotice;
  const forcedUpdate = notice && decide(notice) === 'forced' ? notice : null;
  const [isOffered, setIsOffered] = useState(false);
  const declined = useRef<AppUpdateInfo>(null);

  useEffect(() => {
    if (!notice) return;
    const decision = decide(notice);
    storage.setAppUpdateObject(decision === 'outdated' ? null : notice);
    // The sheet that offered it may still be open.
    if (decision === 'held') return;
    setIsOffered(decision === 'offered' && !isSame(notice, declined.current));
    if (decision === 'offered' && notice.frequency !== 'every-open') {
      storage.setLastShowedUpdate(notice.nonce ?? '', new Date().toISOString());
    }
  }, [notice]);

  const isForced = forcedUpdate !== null;
  const wasForced = useRef(isForced);
  useEffect(() => {
    // At the first draw the stack opens on the right screen by itself, perhaps one that a link names.
    if (wasForced.current === isForced) return;
    wasForced.current = isForced;
    navigationRef.reset({
      index: 0,
      routes: [
        forcedUpdate
          ? { name: 'ForceUpdate', params: { appUpdate: forcedUpdate } }
          : { name: 'Splash' },
      ],
    });
  }, [isForced]);

  return {
    forcedUpdate,
    offeredUpdate: isOffered ? notice : null,
    closeOffer() {
      declined.current = notice;
      setIsOffered(false);
    },
  };
}
