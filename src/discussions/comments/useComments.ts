import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { showInfoMessage } from '#/core/messages';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { t } from '#/texts/t';

export function useComments({ productId, course }: AnyParams['Comments']) {
  const list = useRequestInfinite((page) => courseApi.comments(productId, { page, limit: 10 }));
  const { items, isLoading, isLoadingMore, isReachedEnd, size, setSize } = list;
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);

  return {
    comments: items,
    total: list.totalCount,
    isLoading,
    isLoadingMore,
    loadMore() {
      if (!isLoading && !isLoadingMore && !isReachedEnd) setSize(size + 1);
    },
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
