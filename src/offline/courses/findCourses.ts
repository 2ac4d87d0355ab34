/*
 * Filters downloaded courses by category and text, both of which must match, and keeps their
 * order.
 */
import { getInstructorNames } from '#/core/product/getInstructorNames';
import type { Product } from '#/core/records/Product';
import { ALL_CATEGORIES } from '#/widgets/categoryChips';
import type { DownloadedCourse } from '../useOfflineProducts';

/** The courses of a category whose title or teachers contain what is searched for. */
export function findCourses(
  courses: readonly DownloadedCourse[],
  categoryId: string,
  search: string,
): DownloadedCourse[] {
  // An empty search is contained in any text, so it keeps the whole category.
  const wanted = search.trim().toLowerCase();
  // The line break keeps a search from matching across title and teachers: "algebra sara" doesn't
  // find the title "Algebra" by "Sara". Ids are compared as text.
  const isWanted = ({ title = '', instructors, categories = [] }: Product) =>
    (categoryId === ALL_CATEGORIES || categories.some(({ id }) => String(id) === categoryId)) &&
    `${title}\n${getInstructorNames({ instructors })}`.toLowerCase().includes(wanted);
  return courses.filter(({ product }) => isWanted(product.product));
}
