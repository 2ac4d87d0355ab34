import { type PropsWithChildren, useEffect, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { OfflineContext } from './OfflineContext';
import { type Offline, openOffline } from './openOffline';

/** Whose downloads run now. They go on while the app's page is made anew. */
let current: { offline: Offline; end: () => void } | undefined;

const findOffline = (userId: number | null) =>
  current?.offline.userId === userId ? current.offline : openOffline(userId);

function begin(offline: Offline) {
  if (offline === current?.offline) return;
  current?.end();
  current = { offline, end: offline.start() };
}

/** Holds the downloads of whoever is signed in. Another person ends them and gets their own. */
export function OfflineProvider({ children }: PropsWithChildren) {
  const { userId } = useAuth();
  const [offline, setOffline] = useState(() => findOffline(userId));
  if (offline.userId !== userId) setOffline(findOffline(userId));
  useEffect(() => begin(offline), [offline]);
  return <OfflineContext value={offline}>{children}</OfflineContext>;
}
