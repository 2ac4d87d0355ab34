import type { FreeLesson } from '#/core/records/FreeLesson';

/** The files of the player's two qualities; of a lesson that lacks some, the closest ones. */
export function getPlayerUrl(lesson: FreeLesson) {
  const { online_link_480: low, online_link: middle, online_link_1080: high } = lesson;
  return { sdUrl: low || middle || high || '', hdUrl: high || middle || low || '' };
}
