import { use, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Product } from '#/core/records/Product';
import { useRequest } from '#/core/requests/useRequest';
import { t } from '#/texts/t';
import { FreeCourseContext } from '../FreeCourseContext';

const SHOWN = 30;

export function useComments({ id, rating }: Product, ownRate?: number) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { videoPlayed, askToWatch } = use(FreeCourseContext);
  const [isSurveyOpen, setIsSurveyOpen] = useState(false);
  // New with each visit; then nothing changes above the eyes of someone who reads them.
  const { data: reply } = useRequest(courseApi.comments(id, { page: 1, limit: SHOWN }), {
    revalidateOnFocus: false,
    revalidateOnReconnect: false,
  });

  return {
    isLoggedIn,
    comments: (reply?.status && reply.data) || [],
    hasMore: (reply?.pagination?.total ?? 0) > SHOWN,
    openAll: () => navigation.navigate('Comments', { productId: id, productRate: rating?.rate }),
    write() {
      if (videoPlayed) setIsSurveyOpen(true);
      else askToWatch('comment');
    },
    survey: {
      visible: isSurveyOpen,
      productId: id,
      defaultRate: ownRate,
      onClose: () => setIsSurveyOpen(false),
      onAcceptPress: () => showInfoMessage(t('access.successStoreRate')),
    },
  };
}
