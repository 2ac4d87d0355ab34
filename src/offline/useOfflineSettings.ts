import { use } from 'react';
import { allowSharedStorage } from '#/platform/storagePermissions';
import { OfflineContext } from './OfflineContext';
import type { OfflineSettings } from './records/OfflineSettings';
import { useOfflineData } from './useOfflineData';

/** The signed-in person's download settings. */
export function useOfflineSettings() {
  const { changeSettings } = use(OfflineContext);
  const settings = useOfflineData((db) => db.getSettings());
  return {
    settings,
    /** Shared storage is used only with the person's permission; without, nothing changes. */
    async changeSettings(changes: Partial<OfflineSettings>) {
      if (changes.storage !== 'sd' || (await allowSharedStorage())) changeSettings(changes);
    },
  };
}
