/*
 * Gathers what a landing's page needs: the landing, its kind, its courses and its related
 * landings, and puts its title in the header. Related landings are asked for by slug alone, but
 * the courses wait for the landing, which tells whether there are courses to ask for.
 */
import { useEffect } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { howToLearnApi, type Landing } from './howToLearnApi';
import { useLandingCourses } from './useLandingCourses';

/** A path without courses leads to others, whatever it is called. */
const isMiddleLanding = ({ type, count_product }: Landing) =>
  type === 'howToLearnMiddle' || count_product === 0;

export function useHowToLearn(slug: string) {
  const navigation = useAppNavigation();
  const [landing, request] = useAwaited(
    howToLearnApi.singleHowToLearn(slug),
    ({ data }) => data,
    hardlyChanges,
  );
  const [related = [], relatedRequest] = useAwaited(
    howToLearnApi.singleHowToLearnRelated(slug),
    ({ data }) => data ?? [],
    hardlyChanges,
  );
  // Also false while the landing is still undefined, so the next line has to test both.
  const isMiddle = landing !== undefined && isMiddleLanding(landing);
  // The hook must run on each render, so null stands for "don't ask": a count of 12 on an ordinary
  // type passes the slug, a count of 0 passes null.
  const courses = useLandingCourses(landing && !isMiddle ? slug : null);
  // Without its path the page itself says that something failed.
  useFailureMessage(landing && relatedRequest.failure);
  useEffect(() => {
    navigation.setOptions({ headerTitle: landing?.title ?? '' });
  }, [landing?.title]);

  return {
    landing,
    request,
    isMiddle,
    courses,
    related,
    isRelatedLoading: relatedRequest.isLoading,
  };
}
