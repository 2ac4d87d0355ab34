import { t } from '#/texts/t';

/** The playback qualities; a player's settings keep the `id`. */
export const settingSubjects = [
  { id: 0, title: t('player.sd') },
  { id: 1, title: t('player.hd') },
] as const;

/** The playback speeds; a player's settings keep the `value`, in percent. */
export const speedSubjects = [
  { id: 0, title: t('player.speed.label75'), value: 75 },
  { id: 1, title: t('player.speed.label100'), value: 100 },
  { id: 2, title: t('player.speed.label125'), value: 125 },
  { id: 3, title: t('player.speed.label150'), value: 150 },
  { id: 4, title: t('player.speed.label200'), value: 200 },
] as const;

export type PlayerQuality = (typeof settingSubjects)[number]['id'];
export type PlayerSpeed = (typeof speedSubjects)[number]['value'];
