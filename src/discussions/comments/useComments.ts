import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { showInfoMessage } from '#/core/messages';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { t } from '#/texts/t';

export function useComments({ productId, course }: AnyParams['Comments']) {
  const list = useRequestInfinite((page) => courseApi.comments(productId, { page, limit: 10 }));
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);

  return {
    comments: list.items,
    total: list.totalCount,
    request: list.request,
    isLoadingMore: list.isLoadingMore,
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
