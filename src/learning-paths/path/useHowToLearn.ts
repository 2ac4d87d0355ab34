import { useEffect } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { howToLearnApi, type Landing } from './howToLearnApi';

/** A path without courses leads to others, whatever it is called. */
export const isMiddleLanding = ({ type, count_product }: Landing) =>
  type === 'howToLearnMiddle' || count_product === 0;

export function useHowToLearn(slug: string) {
  const navigation = useAppNavigation();
  const { data, error, mutate } = useRequestImmutable(howToLearnApi.singleHowToLearn(slug));
  const related = useRequestImmutable(howToLearnApi.singleHowToLearnRelated(slug));
  const landing = useAcceptedReply(data)?.data;
  // Without its path the page itself says that something failed.
  useFailureMessage(landing ? related : {});
  useEffect(() => {
    navigation.setOptions({ headerTitle: landing?.title ?? '' });
  }, [landing?.title]);

  return {
    landing,
    /** Why there is no path: the call's error, or a reply that refused or brought none. */
    failure: error ?? data,
    reload: () => mutate(undefined, { revalidate: true }),
    related: (related.data?.status && related.data.data) || [],
    isRelatedLoading: !related.data && !related.error,
    openRelated: (relatedSlug: string) => navigation.push('HowToLearn', { slug: relatedSlug }),
  };
}
