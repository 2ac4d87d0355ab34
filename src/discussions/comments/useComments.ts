import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { showInfoMessage } from '#/core/messages';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { t } from '#/texts/t';

export function useComments({ productId, course }: AnyParams['Comments']) {
  const { items, totalCount, error, isLoading, isLoadingMore, ...list } = useRequestInfinite(
    (page) => courseApi.comments(productId, { page, limit: 10 }),
  );
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);

  return {
    comments: items,
    total: totalCount,
    isLoading,
    isLoadingMore,
    /** Nothing is known of the comments. */
    hasFailed: items.length === 0 && (error !== undefined || isLoadingMore),
    isOffline: error?.request,
    reload: () => list.reset(true),
    loadMore: list.loadMore,
    openSurvey: () => setIsSurveyOpen(true),
    survey: {
      visible: isSurveyOpen,
      productId,
      defaultRate: course?.user.rating?.rate,
      onClose: () => setIsSurveyOpen(false),
      onAcceptPress: () => showInfoMessage(t('access.successStoreRate')),
    },
  };
}
