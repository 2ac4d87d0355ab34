import { useState } from 'react';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';

/** The `RegisterSurveySheet` of a page: what opens it, and what it takes. */
export function useSurveySheet(productId: number | string, defaultRate: number | undefined) {
  const [visible, setVisible] = useState(false);
  return {
    openSurvey: () => setVisible(true),
    survey: {
      visible,
      productId,
      defaultRate,
      onClose: () => setVisible(false),
      onAcceptPress: () => showInfoMessage(t('access.successStoreRate')),
    },
  };
}
