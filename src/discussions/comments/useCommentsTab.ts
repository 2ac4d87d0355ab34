import { courseApi } from '#/core/api/courseApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { offerRetry } from '#/core/requests/offerRetry';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';

export interface CommentsTabProps {
  productId: number;
  /** The course's average rating, and how many gave one. */
  productRate?: number;
  ratingTotal?: number;
  /** The user owns the course and may answer. */
  isBuy?: boolean;
  /** Called just before the page of all comments opens. */
  onNavigateToOtherScreen?: () => void;
}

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
