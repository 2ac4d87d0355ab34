import { t } from '#/texts/t';

/** By price; the key is what the platform calls it. */
export const myCourseFilterOptions = [
  { key: 'all', title: t('common.all') },
  { key: 'free', title: t('course.free') },
  { key: 'bought', title: t('course.nonFree') },
] as const;

export type MyCourseFilter = (typeof myCourseFilterOptions)[number]['key'];

export const myCourseSortOptions = [
  {
    key: 'study',
    title: t('myCourses.filters.watchHistory'),
    order: { sort: 'study', direction: 'desc' },
  },
  // The keys of the two texts are named crosswise.
  {
    key: 'watchPercentAsc',
    title: t('myCourses.filters.watchPercentDesc'),
    order: { sort: 'watchPercent', direction: 'asc' },
  },
  {
    key: 'watchPercentDesc',
    title: t('myCourses.filters.watchPercentAsc'),
    order: { sort: 'watchPercent', direction: 'desc' },
  },
  {
    key: 'newest',
    title: t('myCourses.filters.newest'),
    order: { sort: 'order', direction: 'desc' },
  },
  {
    key: 'oldest',
    title: t('myCourses.filters.oldest'),
    order: { sort: 'order', direction: 'asc' },
  },
] as const;

export type MyCourseSort = (typeof myCourseSortOptions)[number]['key'];
