import { useEffect, useState } from 'react';
import { createRunMemory } from '#/core/createRunMemory';
import type { ExploreParams, ExploreSort } from '#/core/records/ExploreParams';
import { useSheets } from '#/widgets/sheets/useSheets';
import {
  addFilter,
  deleteAllFilters,
  deleteFilter,
  type ExploreState,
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

  const change =
    <Choice extends unknown[]>(step: (state: ExploreState, ...choice: Choice) => ExploreState) =>
    (...choice: Choice) =>
      setState((current) => step(current, ...choice));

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
    handlePageChanged: change(withPage),
    handleAddFilter: change(addFilter),
    handleToggleFilter: change(toggleFilter),
    pickFilters: change(pickFilters),
    handleDeleteFilter: change(deleteFilter),
    handleDeleteAllFilter: change(deleteAllFilters),
  };
}
