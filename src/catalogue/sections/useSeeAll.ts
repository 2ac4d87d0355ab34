/*
 * Builds the press handler that leaves a section for the search, with the section's filters and
 * sorting already set.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { type ExploreFilters, type ExploreSort, searchFor } from '#/core/records/ExploreParams';
import type { NamedCategory } from '../categories/sectionCategories';

interface WholeList extends Partial<Omit<ExploreFilters, 'categories'>> {
  sortBy?: ExploreSort;
  category?: NamedCategory;
}

/** What opens the search among all the courses that a section shows some of. */
export function useSeeAll({ sortBy, category, ...filters }: WholeList = {}) {
  const navigation = useAppNavigation();
  const categories = category && [{ id: category.id, name: category.name }];
  // `filters` comes after `publishStatus` and may replace it; `categories` comes last and is
  // undefined without a category, which narrows the search to no subject.
  return () =>
    navigation.navigate(
      ...searchFor({ publishStatus: 'published', ...filters, categories }, sortBy),
    );
}
