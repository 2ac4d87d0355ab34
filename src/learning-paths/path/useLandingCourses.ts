import { useState } from 'react';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { usePagedRequest } from '#/core/requests/usePagedRequest';
import { howToLearnApi } from './howToLearnApi';

const PAGE_SIZE = 20;

export type LandingCourseList = ReturnType<typeof useLandingCourses>;

/** The numbered courses of a path, page by page. Without a slug there are none. */
export function useLandingCourses(slug: string | null) {
  const [page, setPage] = useState(1);
  const query = { limit: PAGE_SIZE, page };
  const list = usePagedRequest(
    query,
    slug === null ? null : howToLearnApi.singleHowToLearnProduct(slug, query),
    setPage,
  );
  // The page goes on without them.
  useFailureMessage(list.request.failure);

  const passed = (list.shownQuery.page - 1) * PAGE_SIZE;
  return {
    rows: (list.reply?.products ?? []).map((course, place) => ({
      course,
      number: passed + place + 1,
    })),
    /** The first ones are on their way. */
    isAwaited: list.request.isLoading,
    isPageLoading: list.isPageLoading,
    page,
    pager: list.pager,
  };
}
