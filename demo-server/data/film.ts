import type { KeyMoment } from '../../src/core/records/FreeLesson';

/** The sample lesson that every course plays, by the names of a lesson's fields. */
export const film = {
  online_link: '/files/lesson-720.mp4',
  online_link_480: '/files/lesson-480.mp4',
  subtitle: '/files/lesson.srt',
};

export const FILM_LENGTH = '01:20';

export const keyMoments: KeyMoment[] = [];
