import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { unsentKeyOf, unsentTexts } from '#/core/unsent/unsentTexts';
import { useWriter } from '#/core/unsent/useWriter';
import { commentPurposeOf } from '../comments/useCommentForm';

interface SurveyOptions {
  visible: boolean;
  productId: number | string;
  defaultRate: number;
  onClose?: () => void;
  onAcceptPress?: () => void;
}

export function useRegisterSurvey({
  visible,
  productId,
  defaultRate,
  onClose,
  onAcceptPress,
}: SurveyOptions) {
  const [rate, setRate] = useState(0);
  const [isRateSaved, setIsRateSaved] = useState(false);
  const commentKey = unsentKeyOf(useWriter().id, commentPurposeOf({ productId }));
  // A comment that was left unsent followed a rating, which the page may not know of.
  if (visible && !isRateSaved && unsentTexts.read(commentKey)) setIsRateSaved(true);

  const { run: saveRate, isRunning: isSavingRate } = useAction(async () => {
    accepted(await courseApi.rate(productId, rate).fetch());
    setIsRateSaved(true);
  });

  function close() {
    setRate(0);
    setIsRateSaved(false);
    onClose?.();
  }

  return {
    /** Worked out anew each time: a rating that arrives while a comment is written must not empty it. */
    step: isRateSaved || defaultRate ? ('comment' as const) : ('rate' as const),
    rate,
    setRate,
    saveRate,
    isSavingRate,
    close,
    finish() {
      close();
      onAcceptPress?.();
    },
  };
}
