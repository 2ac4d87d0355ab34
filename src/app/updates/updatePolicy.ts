import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import type { storage } from '#/core/storage';

const DAY = 24 * 60 * 60 * 1000;

/**
 * What a notice calls for:
 * - outdated: the installed build is as new; the kept notice can go.
 * - forced: nothing but the update.
 * - offered: show the sheet.
 * - held: offered already, wait.
 */
type UpdateDecision = 'outdated' | 'forced' | 'offered' | 'held';

interface Situation {
  notice: AppUpdateInfo;
  installedBuild: number;
  /** The last notice that was offered to the user, and when. */
  lastOffer: ReturnType<typeof storage.getLastShowedUpdate>;
  now: number;
}

export function decideOnUpdate({
  notice,
  installedBuild,
  lastOffer,
  now,
}: Situation): UpdateDecision {
  const { target_version = 0, force, frequency, nonce = '' } = notice;
  const isNewer = installedBuild < target_version;
  if (!isNewer) return 'outdated';
  if (force && force !== '0') return 'forced';
  if (frequency === 'every-open' || !lastOffer) return 'offered';

  const wasOffered =
    frequency === 'once' ? lastOffer.appUpdateId === nonce : now - Date.parse(lastOffer.date) < DAY;
  return wasOffered ? 'held' : 'offered';
}
