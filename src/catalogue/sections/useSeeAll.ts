import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { defaultFilter, type ExploreFilters, type ExploreSort } from '#/core/records/ExploreParams';
import type { NamedCategory } from '../categories/sectionCategories';

interface WholeList extends Partial<Omit<ExploreFilters, 'categories'>> {
  sortBy?: ExploreSort;
  category?: NamedCategory;
}

/** What opens the search among all the courses that a section shows some of. */
export function useSeeAll({ sortBy, category, ...filters }: WholeList = {}) {
  const navigation = useAppNavigation();
  return () =>
    navigation.navigate('Explore', {
      startWithSearch: false,
      sortBy,
      filters: {
        ...defaultFilter,
        publishStatus: 'published',
        ...filters,
        categories: category && [{ id: category.id, name: category.name }],
      },
    });
}
