import { getDiskSpace, getExternalFolder, getSize } from '#/platform/files';
import { getLessonsFolder } from './folders';

/** In bytes. */
export interface DiskStats {
  free: number;
  total: number;
  usedByApp: number;
  usedByOthers: number;
}

/** How the phone's storage is used; null on a phone that has no shared one. */
export async function getDiskStats(): Promise<DiskStats | null> {
  const folder = getExternalFolder();
  if (!folder) return null;
  const { free, total } = await getDiskSpace();
  const usedByApp = await getSize(getLessonsFolder(folder));
  return { free, total, usedByApp, usedByOthers: total - free - usedByApp };
}
