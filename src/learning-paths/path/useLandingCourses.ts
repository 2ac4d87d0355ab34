import { useState } from 'react';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { usePagedRequest } from '#/core/requests/usePagedRequest';
import { howToLearnApi } from './howToLearnApi';

const PAGE_SIZE = 20;

/** The numbered courses of a path, page by page. */
export function useLandingCourses(slug: string) {
  const [page, setPage] = useState(1);
  const query = { limit: PAGE_SIZE, page };
  const list = usePagedRequest(query, howToLearnApi.singleHowToLearnProduct(slug, query));
  // The page goes on without them.
  useFailureMessage(list.request.failure);

  const passed = (list.shownQuery.page - 1) * PAGE_SIZE;
  return {
    rows: (list.reply?.products ?? []).map((course, place) => ({
      course,
      number: passed + place + 1,
    })),
    isLoading: list.isPageLoading,
    page,
    setPage,
    totalPages: list.totalPages,
  };
}
