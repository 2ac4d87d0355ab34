import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import { t } from '#/texts/t';
import { useSheets } from '#/widgets/sheets/useSheets';
import type { LeaveCommentSheetProps } from './LeaveCommentSheet';

/** Which comment of a course is being answered. */
export function useReplySheet(productId: number | string) {
  const { isLoggedIn } = useAuth();
  const { sheet, open, close } = useSheets<{ kind: 'reply'; commentId: number }>();

  const replySheet: LeaveCommentSheetProps = {
    visible: sheet !== undefined,
    productId,
    commentId: sheet?.commentId ?? 0,
    onCloseSheet: () => close(sheet),
    onSuccessAction: () => showInfoMessage(t('access.successRegisterComment')),
  };

  return {
    replySheet,
    reply(id: number) {
      if (isLoggedIn) open({ kind: 'reply', commentId: id });
      else showInfoMessage(t('errors.replyComment'));
    },
  };
}
