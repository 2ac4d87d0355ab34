import { courseApi } from '#/core/api/courseApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { offerRetry } from '#/core/requests/offerRetry';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import type { CommentsTabProps } from './CommentsTab';

export function useCommentsTab({
  productId,
  productRate,
  onNavigateToOtherScreen,
}: CommentsTabProps) {
  const navigation = useAppNavigation();
  const request = useRequestImmutable(courseApi.comments(productId, { page: 1, limit: 5 }));
  const { data: reply } = request;

  return {
    /** Unknown until the platform has told them. */
    comments: reply?.status ? (reply.data ?? []) : undefined,
    ...offerRetry(request),
    total: reply?.pagination?.total ?? 0,
    hasMore: reply?.pagination?.load_more === true,
    openAll() {
      onNavigateToOtherScreen?.();
      navigation.navigate('Comments', { productId, productRate });
    },
  };
}
