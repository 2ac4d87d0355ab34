import type { FreeLesson } from '../../src/core/records/FreeLesson';

export const FILM_LENGTH = '01:20';

/** The sample lesson that every course plays, by the names of a lesson's fields. */
export const film = {
  online_link: '/files/lesson-720.mp4',
  online_link_480: '/files/lesson-480.mp4',
  subtitle: '/files/lesson.srt',
};

const moment = (start_seconds: number, start: string, title: string) => ({
  title,
  start,
  start_seconds,
  thumbnail: `/files/moments/${start_seconds}.jpg`,
});

const moments = [
  moment(0, '00:00', 'چرا یادمان می‌رود؟'),
  moment(7, '00:07', 'منحنی فراموشی'),
  moment(25, '00:25', 'اثر سه مرور کوتاه'),
  moment(46, '00:46', 'سه عادت ساده'),
  moment(70, '01:10', 'حالا نوبت شماست'),
];

/** The video of a free course; some have fewer key moments, or none. */
export const createFreeLesson = (productId: number): FreeLesson => ({
  ...film,
  sections: productId === 1062 ? undefined : moments.slice(0, productId === 1058 ? 3 : undefined),
});
