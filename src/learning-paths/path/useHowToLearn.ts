import { useEffect, useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { howToLearnApi, type Landing } from './howToLearnApi';

/** A path without courses leads to others, whatever it is called. */
export const isMiddleLanding = ({ type, count_product }: Landing) =>
  type === 'howToLearnMiddle' || count_product === 0;

export function useHowToLearn(slug: string) {
  const navigation = useAppNavigation();
  const answer = useRequestImmutable(slug ? howToLearnApi.singleHowToLearn(slug) : null);
  const related = useRequestImmutable(slug ? howToLearnApi.singleHowToLearnRelated(slug) : null);
  useFailureMessage(answer);
  useFailureMessage(related);

  const landing = answer.data?.status ? answer.data.data : undefined;
  useEffect(() => {
    navigation.setOptions({ headerTitle: landing?.title ?? '' });
  }, [landing?.title]);

  // Who presses "retry" waits for that try alone, not for those that the cache makes by itself.
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = async () => {
    setIsRetrying(true);
    await answer.mutate().catch(() => {});
    setIsRetrying(false);
  };

  return {
    landing,
    isLoading: isRetrying || (!answer.data && !answer.error),
    retry,
    related: (related.data?.status && related.data.data) || [],
    isRelatedLoading: !related.data && !related.error,
    openRelated: (relatedSlug: string) => navigation.push('HowToLearn', { slug: relatedSlug }),
  };
}
