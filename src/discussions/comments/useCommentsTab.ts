import { courseApi } from '#/core/api/courseApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { wholeList } from '#/core/requests/wholeList';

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
  const [reply, request] = useAwaited(
    courseApi.comments(productId, { page: 1, limit: 5 }),
    wholeList,
    hardlyChanges,
  );

  return {
    comments: reply?.data ?? [],
    request,
    total: reply?.pagination?.total ?? 0,
    hasMore: reply?.pagination?.load_more === true,
    openAll() {
      onNavigateToOtherScreen?.();
      navigation.navigate('Comments', { productId, productRate });
    },
  };
}
