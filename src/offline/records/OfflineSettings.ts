export type LessonQuality = '480' | '720' | '1080';

/** How one person wants their lessons downloaded. */
export interface OfflineSettings {
  quality: LessonQuality;
  /** "sd" keeps them on shared storage, where the phone has it; else they lie among the documents. */
  storage: 'sd' | 'internal';
  /** Lessons wait while the phone is on mobile data. */
  wifiOnly: boolean;
}

export const DEFAULT_SETTINGS: OfflineSettings = { quality: '720', storage: 'sd', wifiOnly: false };
