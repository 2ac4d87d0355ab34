/*
 * Picks the list that fits the wanted type of result and gives it its rows, placeholders and count
 * text. The outer component decides when a search counts as new; the inner one makes the requests
 * through useExploreResults and passes their shared state on to ResultList.
 */
import { t } from '#/texts/t';
import { useExplore } from '../ExploreScreenContext';
import { ExploreHowToLearnItem } from './ExploreHowToLearnItem';
import { ExploreProductItem } from './ExploreProductItem';
import {
  InstructorHorizontalItem,
  InstructorHorizontalItemLoader,
} from './InstructorHorizontalItem';
import { ResultList } from './ResultList';
import { ExploreHowToLearnItemLoader, ExploreProductItemLoader } from './ResultRowLoader';
import { useExploreResults } from './useExploreResults';

/** What was found. Another search starts anew; its pages follow one another. */
export function ExploreResults() {
  const { apiFilter } = useExplore();
  // The page is set to 1 in the key, so going from page 2 to page 3 keeps Results mounted, while
  // another term or filter changes the key and drops all its state.
  return <Results key={JSON.stringify({ ...apiFilter, page: 1 })} />;
}

/** The rows of the wanted type. */
function Results() {
  const { searchType } = useExplore();
  // What remains in list is request, pager and query, under the names that ResultList expects.
  const { products, landings, instructors, totalCount: n, ...list } = useExploreResults();

  // Each case has a key of its own; without it, React would reuse one ResultList, scroll position
  // included, when the type changes.
  switch (searchType) {
    case 'product':
      return (
        <ResultList
          {...list}
          key="product"
          items={products}
          renderItem={(course) => <ExploreProductItem course={course} />}
          Loader={ExploreProductItemLoader}
          countText={t('explore.searchResultsCount', { n })}
        />
      );
    case 'landing':
      return (
        <ResultList
          {...list}
          key="landing"
          items={landings}
          renderItem={(landing) => <ExploreHowToLearnItem landing={landing} />}
          Loader={ExploreHowToLearnItemLoader}
          countText={t('explore.searchResultsCountLanding', { n })}
        />
      );
    case 'instructor':
      return (
        <ResultList
          {...list}
          key="instructor"
          items={instructors}
          renderItem={(instructor) => <InstructorHorizontalItem {...instructor} />}
          Loader={InstructorHorizontalItemLoader}
          countText={t('explore.searchResultsCountInstructor', { n })}
        />
      );
  }
}
