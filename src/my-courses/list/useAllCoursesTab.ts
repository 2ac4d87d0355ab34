import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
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
  const isFocused = useIsFocused();
  // One state: a page never goes with the wrong search or order.
  const [wanted, setWanted] = useState({ ...EVERY_COURSE, visit: 0 });
  const { visit } = wanted;
  const [sheet, setSheet] = useState<Sheet>();
  const [productIdToAddToFolder, setProductIdToAddToFolder] = useState<number>();

  const query = toQuery(wanted, mode);
  const list = useMyCoursesList(query);
  const isActive = isNarrowed(query);
  const isEmpty = list.loaded && list.totalCount === 0;

  const { failure } = list;
  // Where there is nothing to show, the page itself says why.
  const hasFailed = failure !== undefined && list.loaded;
  useEffect(() => {
    // Leaving changes what is wanted, too, and is no reason to tell it once more on the next page.
    if (hasFailed && isFocused) showErrorMessage(parseErrorMessage(failure));
  }, [hasFailed, wanted]);

  /** What was typed just before the user left comes too late for the next visit. */
  const change = (choice: Partial<CourseSearch>) =>
    setWanted((current) =>
      current.visit === visit ? { ...current, page: 1, ...choice } : current,
    );

  // Whoever comes back finds all courses again.
  const leave = useLatestCallback(() => {
    setWanted({ ...EVERY_COURSE, visit: visit + 1 });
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

    onSearch: (text: string) => change({ text }),
    onSelectSort: (sortKey: CourseSearch['sortKey']) => change({ sortKey }),
    onSelectFilter: (filterKey: CourseSearch['filterKey']) => change({ filterKey }),
    onSelectCategory: (categoryId: string) => change({ categoryId }),
    onPageChanged: (page: number) => change({ page }),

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
