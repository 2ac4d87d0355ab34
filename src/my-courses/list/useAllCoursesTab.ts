import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useWantedPage } from '#/core/requests/useWantedPage';
import { useLatestCallback } from '#/core/useLatestCallback';
import { toCategoryChips } from '#/widgets/categoryChips';
import {
  type CourseListMode,
  type CourseSearch,
  EVERY_COURSE,
  isNarrowed,
  toQuery,
} from './courseSearch';
import { useMyCoursesList } from './useMyCoursesList';

type Sheet = 'sort' | 'filter';

export function useAllCoursesTab(mode: CourseListMode) {
  const [wanted, want] = useWantedPage({ ...EVERY_COURSE, visit: 0 });
  const [sheet, setSheet] = useState<Sheet>();
  const [productIdToAddToFolder, setProductIdToAddToFolder] = useState<number>();

  const query = toQuery(wanted, mode);
  const list = useMyCoursesList(query);
  const isActive = isNarrowed(list.shownQuery);
  const isEmpty = list.loaded && !list.isPageLoading && list.totalCount === 0;

  // Whoever comes back finds all courses again.
  const leave = useLatestCallback(() => {
    want({ ...EVERY_COURSE, visit: wanted.visit + 1 });
    setSheet(undefined);
  });
  useFocusEffect(useCallback(() => leave, [leave]));

  const ownCategories = toCategoryChips(list.categories);
  return {
    ...list,
    ...wanted,
    query,
    isOrganization: mode === 'organization',
    categoryItems:
      ownCategories.length > 1
        ? ownCategories
        : toCategoryChips(list.products.flatMap(({ categories = [] }) => categories)),
    /** The user has no courses at all, rather than none that was searched for. */
    isAccountEmpty: isEmpty && !isActive,
    showSearchEmpty: isEmpty && isActive,

    onSearch: (text: string) => want({ text }),
    onSelectSort: (sortKey: CourseSearch['sortKey']) => want({ sortKey }),
    onSelectFilter: (filterKey: CourseSearch['filterKey']) => want({ filterKey }),
    onSelectCategory: (categoryId: string) => want({ categoryId }),
    onPageChanged: (page: number) => want({ page }),

    productIdToAddToFolder,
    onAddToFolder: setProductIdToAddToFolder,
    onCloseAddToFolder: () => setProductIdToAddToFolder(undefined),

    sheet,
    openSheet: setSheet,
    /** A sheet tells once more when it has gone; by then another one may be open. */
    closeSheet: (closed: Sheet) =>
      setSheet((current) => (current === closed ? undefined : current)),
  };
}
