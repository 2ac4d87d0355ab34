import { courseApi } from '#/core/api/courseApi';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { useSurveySheet } from '../survey/useSurveySheet';

export function useCommentsScreen({ productId, course }: AnyParams['Comments']) {
  const list = useRequestInfinite((page) => courseApi.comments(productId, { page, limit: 10 }));
  useFailureMessage(list.request.renewalFailure);
  return { ...list, ...useSurveySheet(productId, course?.user.rating?.rate) };
}
