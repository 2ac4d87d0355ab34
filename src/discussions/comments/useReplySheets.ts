import { useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';
import type { LeaveCommentSheetProps } from './LeaveCommentSheet';

/**
 * Which comment of a course is being answered. Each answer has a sheet of its own: its text may still
 * be on its way, or come back refused, while another comment is being answered.
 */
export function useReplySheets(productId: number | string) {
  const { isLoggedIn } = useAuth();
  const [commentIds, setCommentIds] = useState<number[]>([]);
  const [openId, setOpenId] = useState<number>();

  return {
    replySheets: commentIds.map(
      (commentId): LeaveCommentSheetProps => ({
        visible: commentId === openId,
        productId,
        commentId,
        onCloseSheet: () => setOpenId((current) => (current === commentId ? undefined : current)),
        onSuccessAction: () => showInfoMessage(t('access.successRegisterComment')),
      }),
    ),
    reply(id: number) {
      if (!isLoggedIn) return showInfoMessage(t('errors.replyComment'));
      setCommentIds((current) => [...new Set(current).add(id)]);
      setOpenId(id);
    },
  };
}
