import { useEffect, useState } from 'react';
import { toEnglishNumbers } from '#/core/digits';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { createObservable } from '#/platform/createObservable';
import { useExplore } from '../ExploreScreenContext';
import { searchApi, titlesOf } from './searchApi';

const QUIET_TIME = 700;
const LEAST_LENGTH = 3;
const COURSE_COUNT = 3;

const noSuggestions = {
  keywords: [] as string[],
  /** They stay while a later term has none. */
  courses: [] as ProductCard[],
  /** The term is long enough; until then the popular searches show. */
  isForTerm: false,
  showPlaceholder: false,
};

/** The text that is being written, and what is proposed for it. Both outlast the closing of the overlay. */
export function useSearchTerm() {
  const { params, searchTerm, search } = useExplore();
  const navigation = useAppNavigation();
  const { data: popular } = useRequestImmutable(searchApi.searchPopular());
  // Not a state of the overlay's: writing draws only the field again.
  const [searchValue] = useState(() => createObservable(''));
  const [suggestions, setSuggestions] = useState(noSuggestions);
  // A search that another page asks for goes on from its own text, if any.
  useEffect(() => {
    searchValue.set(searchTerm);
    setSuggestions(noSuggestions);
  }, [params]);
  const change = (changes: Partial<typeof noSuggestions>) =>
    setSuggestions((current) => ({ ...current, ...changes }));

  const { run: suggest, isRunning } = useAction(
    async (text: string) => {
      const term = toEnglishNumbers(text);
      if (term.length < LEAST_LENGTH) return change({ keywords: [], isForTerm: false });
      change({ showPlaceholder: false });
      const [keywords, courses] = await Promise.all([
        searchApi.suggestKeyword({ term }).fetch(),
        searchApi.suggestSearch({ term, count: COURSE_COUNT, page: 1 }).fetch(),
      ]);
      const found = courses.data?.results ?? [];
      change({
        ...(keywords.status && { keywords: titlesOf(keywords.data?.keywords), isForTerm: true }),
        ...(courses.status && found.length > 0 && { courses: found }),
        showPlaceholder: !keywords.status && !courses.status,
      });
    },
    // Whoever writes can search without proposals.
    { onError: () => {} },
  );
  const suggestLater = useDelayedCallback((term: string) => {
    // The text may have been chosen from the list since.
    if (term === searchValue.get()) suggest(term);
  }, QUIET_TIME);

  const submit = (term: string) => {
    searchValue.set(term);
    suggest(term);
    search({ searchTerm: term, sortBy: 'relevance' });
  };

  return {
    ...suggestions,
    searchValue,
    isLoading: isRunning,
    popularKeywords: titlesOf(popular?.status ? popular.data?.populars : []),

    handleChange(text: string) {
      searchValue.set(text);
      suggestLater(text);
    },
    /** An empty field takes the term back, and keeps the sort. */
    handleSubmit() {
      const text = searchValue.get();
      search({ searchTerm: text, ...(text && { sortBy: 'relevance' }) });
    },
    handleBack: () => search({ searchTerm: searchValue.get() }),
    close: () => search(),
    submit,
    handleCourse({ id = 0, slug = String(id), type, attribute_type }: ProductCard) {
      submit(searchValue.get());
      const isVideo = type === 'video' || attribute_type === 'video';
      if (isVideo) navigation.navigate('FreeCourse', { slug });
      else navigation.navigate('ProductInfo', { productId: id });
    },
  };
}
