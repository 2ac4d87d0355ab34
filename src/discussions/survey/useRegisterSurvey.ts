import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { unsentKeyOf, unsentTexts } from '#/core/unsent/unsentTexts';
import { useWriter } from '#/core/unsent/useWriter';
import { commentPurposeOf } from '../comments/useCommentForm';

export interface RegisterSurveySheetProps {
  visible: boolean;
  productId: number | string;
  /** The user's own rating; one who has given it goes on to the comment. */
  defaultRate?: number;
  onClose?: () => void;
  /** The comment was accepted; called after `onClose`. */
  onAcceptPress?: () => void;
}

export function useRegisterSurvey({
  visible,
  productId,
  defaultRate,
  onClose,
  onAcceptPress,
}: RegisterSurveySheetProps) {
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
