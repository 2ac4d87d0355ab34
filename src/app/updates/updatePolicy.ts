import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';

const DAY = 24 * 60 * 60 * 1000;

/** The last notice that was offered to the user, and when. */
interface LastOffer {
  appUpdateId?: string;
  date: string;
}

/**
 * What a notice calls for:
 * - outdated: the installed build is as new; the kept notice can go.
 * - forced: nothing but the update.
 * - offered: show the sheet, and remember it when it may come only now and then.
 * - held: offered already, wait.
 */
export type UpdateDecision =
  { kind: 'outdated' | 'forced' | 'held' } | { kind: 'offered'; isRemembered: boolean };

interface Situation {
  notice: AppUpdateInfo;
  installedBuild: number;
  lastOffer: LastOffer | null;
  now: number;
}

export function decideOnUpdate({
  notice,
  installedBuild,
  lastOffer,
  now,
}: Situation): UpdateDecision {
  const isNewer = notice.target_version !== undefined && installedBuild < notice.target_version;
  if (!isNewer) return { kind: 'outdated' };
  if (notice.force) return { kind: 'forced' };
  if (notice.frequency === 'every-open') return { kind: 'offered', isRemembered: false };

  const wasOffered =
    lastOffer !== null &&
    (notice.frequency === 'once'
      ? lastOffer.appUpdateId === (notice.nonce ?? '')
      : now - Date.parse(lastOffer.date) < DAY);
  return wasOffered ? { kind: 'held' } : { kind: 'offered', isRemembered: true };
}
