import { useEffect, useState } from 'react';
import { createRunMemory } from '#/core/createRunMemory';
import type { ExploreParams, ExploreSort } from '#/core/records/ExploreParams';
import type { PickerItem } from '#/widgets/sheets/DataPicker';
import { useSheets } from '#/widgets/sheets/useSheets';
import {
  addFilter,
  deleteAllFilters,
  deleteFilter,
  type ExploreFilterChip,
  type ExploreState,
  type FilterKey,
  type FilterType,
  type ListFilterType,
  type PickedFilterChip,
  pickFilters,
  startExplore,
  toggleFilter,
  withPage,
  withQuery,
} from './exploreState';

/** What lies over the results. */
type ExploreLayer = 'search' | 'sort' | 'filter';

/** By the key of their page: a browser's "forward" leads to one that was closed. */
const searches = createRunMemory<ExploreState>();

/** The search as the user changes it. Its results follow when the change is done. */
export function useExploreScreen({ key, params }: { key: string; params?: ExploreParams }) {
  const [shownParams, setShownParams] = useState(params);
  const former = searches.get(key);
  const [state, setState] = useState(() => former ?? startExplore(params));
  const layers = useSheets<ExploreLayer>(params?.showSearch && !former ? 'search' : undefined);
  useEffect(() => searches.set(key, state), [key, state]);

  // A page that was opened from the results leads back here with a search of its own.
  if (params !== shownParams) {
    setShownParams(params);
    setState(startExplore(params));
  }

  return {
    ...state,
    /** What the search was opened with. */
    params,
    layers,

    /** Closes what lies over the results, and searches by all that was changed there. */
    search(changes: Partial<Pick<ExploreState, 'searchTerm' | 'sortBy'>> = {}) {
      layers.close();
      setState((current) => withQuery({ ...current, ...changes }));
    },
    setSortBy(sortBy: ExploreSort) {
      layers.close();
      setState((current) =>
        current.sortBy === sortBy ? current : withQuery({ ...current, sortBy }),
      );
    },
    setSearchType: (searchType: ExploreState['searchType']) =>
      setState((current) =>
        current.searchType === searchType ? current : withPage({ ...current, searchType }, 1),
      ),
    handlePageChanged: (page: number) => setState((current) => withPage(current, page)),

    handleAddFilter: <Type extends FilterType>(
      type: Type,
      key: FilterKey<Type>,
      titles: readonly string[],
    ) => setState((current) => addFilter(current, type, key, titles)),
    handleToggleFilter: <Type extends ListFilterType>(
      type: Type,
      item: PickerItem<FilterKey<Type>[number]>,
      isTicked: boolean,
    ) => setState((current) => toggleFilter(current, type, item, isTicked)),
    pickFilters: (type: PickedFilterChip['type'], chips: readonly PickedFilterChip[]) =>
      setState((current) => pickFilters(current, type, chips)),
    handleDeleteFilter: (chip: ExploreFilterChip) =>
      setState((current) => deleteFilter(current, chip)),
    handleDeleteAllFilter: () => setState(deleteAllFilters),
  };
}
