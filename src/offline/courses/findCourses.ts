import { getInstructorNames } from '#/core/product/getInstructorNames';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import type { CategoryChip } from '#/widgets/CategoryFilterChips';
import type { DownloadedCourse } from '../useOfflineProducts';

/** The chip that narrows nothing. */
export const ALL = 'all';

/** The categories of the courses, in their order. */
export function listCategories(courses: readonly DownloadedCourse[]): CategoryChip[] {
  const labels = new Map([[ALL, t('common.all')]]);
  for (const { id, name } of courses.flatMap(({ product }) => product.product.categories ?? [])) {
    if (name && !labels.has(String(id))) labels.set(String(id), name);
  }
  return [...labels].map(([id, label]) => ({ id, label }));
}

/** The courses of a category whose title or teachers contain what is searched for. */
export function findCourses(
  courses: readonly DownloadedCourse[],
  categoryId: string,
  search: string,
): DownloadedCourse[] {
  const wanted = search.trim().toLowerCase();
  const isWanted = ({ title = '', instructors, categories = [] }: Product) =>
    (categoryId === ALL || categories.some(({ id }) => String(id) === categoryId)) &&
    `${title}\n${getInstructorNames({ instructors })}`.toLowerCase().includes(wanted);
  return courses.filter(({ product }) => isWanted(product.product));
}
