import { type PropsWithChildren, useEffect, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { OfflineContext } from './OfflineContext';
import { openOffline } from './openOffline';

/** Holds the downloads of whoever is signed in. Another person ends them and gets their own. */
export function OfflineProvider({ children }: PropsWithChildren) {
  const { userId } = useAuth();
  const [offline, setOffline] = useState(() => openOffline(userId));
  if (offline.userId !== userId) setOffline(openOffline(userId));
  useEffect(() => offline.start(), [offline]);
  return <OfflineContext value={offline}>{children}</OfflineContext>;
}
