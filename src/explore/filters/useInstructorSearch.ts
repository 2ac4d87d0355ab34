/*
 * Holds the state of the instructor picker: the typed text, the term searched for, and the picks.
 * Typing changes the text at once and the term only after a pause; the term drives the request,
 * whose answer becomes the list. Picks are kept apart from the results, so they survive a new
 * search, and reach the explore context only through handleSubmit.
 */
import { useState } from 'react';
import { exploreApi, type FoundInstructor } from '#/core/api/exploreApi';
import { toEnglishNumbers } from '#/core/digits';
import { useRequest } from '#/core/requests/useRequest';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useExplore } from '../ExploreScreenContext';
import { pickedChips } from '../exploreState';

const MIN_INSTRUCTOR_TERM_LENGTH = 3;
const INSTRUCTOR_SEARCH_DEBOUNCE_MS = 700;

/** The picks start from the chips, and count once they are confirmed. */
export function useInstructorSearch(onClose: () => void) {
  const { filters, pickFilters } = useExplore();
  // The initializer runs on the first render only; chips that change later don't alter the picks.
  const [picked, setPicked] = useState(() => pickedChips(filters, 'instructor'));
  const [searchValue, setSearchValue] = useState('');
  /** What is searched for: the text as it was when the writing last paused. */
  const [term, setTerm] = useState('');

  const { data, error, isLoading } = useRequest(
    term
      ? exploreApi.instructorSearchV2({
          term: toEnglishNumbers(term),
          page: 1,
          count: 100,
          sort: 'most_viewed',
        })
      : null,
    { keepPreviousData: true },
  );
  const searchLater = useDelayedCallback((text: string) => {
    // The field may have been emptied since.
    if (text === searchValue) setTerm(text.length < MIN_INSTRUCTOR_TERM_LENGTH ? '' : text);
  }, INSTRUCTOR_SEARCH_DEBOUNCE_MS);

  const isLongEnough = searchValue.length >= MIN_INSTRUCTOR_TERM_LENGTH;
  // With 'ali' typed, the term is still '' until the pause ends, so this is false and the spinner
  // shows; it stays false while the request loads. An error ends the wait as well.
  const isAnswered = term === searchValue && !(isLoading && !error);
  // Data may still be that of an earlier term, so an empty term or an error empties the list here.
  const instructors = (term && !error && data?.instructors) || [];

  return {
    searchValue,
    term,
    instructors,
    showSpinner: isLongEnough && !isAnswered,
    showNoResults: isLongEnough && isAnswered && instructors.length === 0,
    isPicked: (id: number) => picked.some((chip) => chip.id === id),

    handleChangeSearch(text: string) {
      setSearchValue(text);
      searchLater(text);
    },
    handleClearSearch() {
      setSearchValue('');
      setTerm('');
    },
    // Taking the id out before adding it keeps a pick from appearing twice.
    handleChangeInstructor({ id, full_name: title = '' }: FoundInstructor, isTicked: boolean) {
      const others = picked.filter((chip) => chip.id !== id);
      setPicked(isTicked ? [...others, { type: 'instructor', id, title }] : others);
    },
    handleSubmit() {
      pickFilters('instructor', picked);
      onClose();
    },
  };
}
