import { AppBottomSheet } from 'design-system';
import { t } from '#/texts/t';
import { CommentForm } from './CommentForm';
import { useCommentForm } from './useCommentForm';

export interface LeaveCommentSheetProps {
  visible: boolean;
  productId: number | string;
  /** The comment that is answered. */
  commentId: number;
  /** Also called once the sheet has gone: it must bear a second call. */
  onCloseSheet: () => void;
  onSuccessAction: () => void;
}

/** Sends a reply to a comment. */
export function LeaveCommentSheet({
  visible,
  productId,
  commentId,
  onCloseSheet,
  onSuccessAction,
}: LeaveCommentSheetProps) {
  const form = useCommentForm({
    productId,
    parentId: commentId,
    onSent() {
      onSuccessAction();
      onCloseSheet();
    },
  });

  function close() {
    form.discard();
    onCloseSheet();
  }

  return (
    <AppBottomSheet visible={visible} title={t('access.writeSurvey')} onDropBackPress={close}>
      <CommentForm form={form} onCancel={close} />
    </AppBottomSheet>
  );
}
