import { useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';
import type { LeaveCommentSheetProps } from './LeaveCommentSheet';

/** Which comment of a course is being answered. */
export function useReplySheet(productId: number | string) {
  const { isLoggedIn } = useAuth();
  const [answered, setAnswered] = useState({ commentId: 0, isOpen: false });
  const { commentId, isOpen } = answered;

  const replySheet: LeaveCommentSheetProps = {
    visible: isOpen,
    productId,
    commentId,
    // Not the sheet of another comment, which may be open by now.
    onCloseSheet: () =>
      setAnswered((now) => (now.commentId === commentId ? { commentId, isOpen: false } : now)),
    onSuccessAction: () => showInfoMessage(t('access.successRegisterComment')),
  };

  return {
    replySheet,
    reply(id: number) {
      if (isLoggedIn) setAnswered({ commentId: id, isOpen: true });
      else showInfoMessage(t('errors.replyComment'));
    },
  };
}
