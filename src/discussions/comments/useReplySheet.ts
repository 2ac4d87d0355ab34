import { useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';
import type { LeaveCommentSheetProps } from './LeaveCommentSheet';

const NONE = -1;

/** Which comment of a course is being answered, in the sheet that takes the answer. */
export function useReplySheet(productId: number | string) {
  const { isLoggedIn } = useAuth();
  const [commentId, setCommentId] = useState(NONE);

  const replySheet: LeaveCommentSheetProps = {
    visible: commentId !== NONE,
    productId,
    commentId,
    onCloseSheet: () => setCommentId(NONE),
    onSuccessAction: () => showInfoMessage(t('access.successRegisterComment')),
  };

  return {
    replySheet,
    reply(id: number) {
      if (isLoggedIn) setCommentId(id);
      else showInfoMessage(t('errors.replyComment'));
    },
  };
}
