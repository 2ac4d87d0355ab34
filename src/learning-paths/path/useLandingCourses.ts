import { useState } from 'react';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequest } from '#/core/requests/useRequest';
import { howToLearnApi } from './howToLearnApi';

const PAGE_SIZE = 20;

/** The numbered courses of a path, page by page. */
export function useLandingCourses(slug: string) {
  const [page, setPage] = useState(1);
  const answer = useRequest(
    howToLearnApi.singleHowToLearnProduct(slug, { limit: PAGE_SIZE, page }),
    // A page that was refused a moment ago may be chosen again at once.
    { dedupingInterval: 0 },
  );
  // Who chooses a refused page again waits for the new answer, not for the old one.
  const isAskedAgain = answer.data?.status === false && answer.isValidating;
  useFailureMessage(isAskedAgain ? {} : answer, page);

  // When a page doesn't come, the former one stays, with its own numbers.
  const [shown, setShown] = useState({ page, reply: answer.data });
  if (answer.data?.status && answer.data !== shown.reply) setShown({ page, reply: answer.data });

  const { reply } = shown;
  return {
    rows: (reply?.products ?? []).map((course, place) => ({
      course,
      number: (shown.page - 1) * PAGE_SIZE + place + 1,
    })),
    isLoading: isAskedAgain || (!answer.data && !answer.error),
    page,
    setPage,
    totalPages: reply?.pagination?.total_pages ?? 1,
  };
}
