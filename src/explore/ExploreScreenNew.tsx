/*
 * Lays out the search screen and shares the one value of useExploreScreen through context, so that
 * the parts inside work on the same search. The sort sheet is the exception: it gets its value and
 * its setter as props.
 */
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { DataPickerSheet } from '#/widgets/sheets/DataPickerSheet';
import { ExploreScreenContext } from './ExploreScreenContext';
import { sortItems, sortItemsOther } from './exploreItems';
import { FilterModal } from './filters/FilterModal';
import { FilterBar } from './header/FilterBar';
import { SearchHeader } from './header/SearchHeader';
import { SearchType } from './header/SearchType';
import { ExploreResults } from './results/ExploreResults';
import { SearchTerm } from './search/SearchTerm';
import { useExploreScreen } from './useExploreScreen';

/** The search through the whole catalogue. */
export function ExploreScreenNew({ route }: ScreenProps<'Explore'>) {
  const explore = useExploreScreen(route);
  // The type of results decides what is offered: instructors get no filter bar, and results other
  // than products get the shorter sort list, 'most_sold' and 'newest'.
  const { searchType, sortBy, layers, setSortBy } = explore;

  return (
    <ExploreScreenContext value={explore}>
      <SearchHeader />
      <SearchType />
      {searchType !== 'instructor' && <FilterBar />}
      <ExploreResults />

      <DataPickerSheet
        title={t('explore.sortBy')}
        icon="Swap"
        {...layers.propsOf('sort')}
        data={searchType === 'product' ? sortItems : sortItemsOther}
        value={sortBy}
        onChange={setSortBy}
      />
      <SearchTerm />
      <FilterModal openCategoryFilter={route.params?.openCategoryFilter} />
    </ExploreScreenContext>
  );
}
