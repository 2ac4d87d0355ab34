/*
 * Keeps what the user wants to see, turns it into a query and hands the tab the list that comes
 * back. The handlers change `wanted`, from which the query is built anew on each render. Leaving
 * the tab resets the choices and closes the sheets.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useWantedPage } from '#/core/requests/useWantedPage';
import { useLatestCallback } from '#/core/useLatestCallback';
import { toCategoryChips } from '#/widgets/categoryChips';
import { useSheets } from '#/widgets/sheets/useSheets';
import {
  type CourseListMode,
  type CourseSearch,
  EVERY_COURSE,
  isNarrowed,
  toQuery,
} from './courseSearch';
import { useMyCoursesList } from './useMyCoursesList';

export function useAllCoursesTab(mode: CourseListMode) {
  const [wanted, want] = useWantedPage({ ...EVERY_COURSE, visit: 0 });
  const sheets = useSheets<'sort' | 'filter'>();
  const [productIdToAddToFolder, setProductIdToAddToFolder] = useState<number>();

  const query = toQuery(wanted, mode);
  const list = useMyCoursesList(query, (page) => want({ page }));
  // Uses the list's own `shownQuery`, so that it is judged together with the count from the same
  // `list`.
  const isActive = isNarrowed(list.shownQuery);
  // A count of 0 means nothing before a reply is in, so both loading states are ruled out first.
  const isEmpty = list.loaded && !list.isPageLoading && list.totalCount === 0;

  // Whoever comes back finds all courses again.
  const leave = useLatestCallback(() => {
    want({ ...EVERY_COURSE, visit: wanted.visit + 1 });
    sheets.close();
  });
  // Focusing does nothing; `leave` is returned as the cleanup, which runs on blur or unmount. The
  // callback must stay the same between renders, or the cleanup would run while the tab is still
  // shown and reset the user's choices.
  useFocusEffect(useCallback(() => leave, [leave]));

  const ownCategories = toCategoryChips(list.categories);
  // `wanted` is spread after `list`, so it wins where both have a field. With fewer than two chips
  // of the user's own categories there is nothing to choose, and the chips are made from the
  // products on this page.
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

    productIdToAddToFolder,
    onAddToFolder: setProductIdToAddToFolder,
    onCloseAddToFolder: () => setProductIdToAddToFolder(undefined),

    sheets,
  };
}
