/*
 * Turns the user's choices into the query for the course list. `EVERY_COURSE` is the starting
 * point, `toQuery` translates a choice, and `isNarrowed` tells from the finished query whether an
 * empty result may be due to the choice.
 */
import {
  type MyCourseFilter,
  type MyCourseSort,
  myCourseSortOptions,
} from '#/core/product/myCourseOptions';
import { ALL_CATEGORIES } from '#/widgets/categoryChips';
import { MY_COURSES_PAGE_LIMIT, type MyCoursesQuery } from './useMyCoursesList';

export type CourseListMode = 'all' | 'organization';

/** Which of their courses the user wants to see. */
export interface CourseSearch {
  page: number;
  text: string;
  sortKey: MyCourseSort;
  filterKey: MyCourseFilter;
  /** `ALL_CATEGORIES`, or a category's id. */
  categoryId: string;
}

export const EVERY_COURSE: CourseSearch = {
  page: 1,
  text: '',
  sortKey: 'study',
  filterKey: 'all',
  categoryId: ALL_CATEGORIES,
};

export function toQuery(wanted: CourseSearch, mode: CourseListMode): MyCoursesQuery {
  const { page, text, sortKey, filterKey, categoryId } = wanted;
  // 'watchPercentAsc' gives `sort` 'watchPercent' and `direction` 'asc'. A key without an option
  // falls back to the first one.
  const { order } =
    myCourseSortOptions.find(({ key }) => key === sortKey) ?? myCourseSortOptions[0];
  // An empty text and `ALL_CATEGORIES` become undefined, meaning no restriction, while category
  // '12' becomes the number 12.
  return {
    page,
    limit: MY_COURSES_PAGE_LIMIT,
    ...order,
    type: mode === 'organization' ? mode : filterKey,
    search: text || undefined,
    category_id: categoryId === ALL_CATEGORIES ? undefined : Number(categoryId),
  };
}

/** Whether some courses may be left out, whatever their order. */
export const isNarrowed = ({ search, category_id, type }: MyCoursesQuery) =>
  Boolean(search || category_id || type === 'free' || type === 'bought');
