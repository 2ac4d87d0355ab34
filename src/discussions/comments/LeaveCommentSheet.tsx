/*
 * Puts the comment form into a writing sheet to answer one comment. A single target of course and
 * parent comment gives the sheet its purpose and the form its address, so the two can't drift
 * apart.
 */
import { WritingSheet } from '#/editor/WritingSheet';
import { t } from '#/texts/t';
import { CommentForm } from './CommentForm';
import { commentPurposeOf } from './useCommentForm';

export interface LeaveCommentSheetProps {
  visible: boolean;
  productId: number | string;
  /** The comment that is answered. */
  commentId: number;
  onCloseSheet: () => void;
  onSuccessAction: () => void;
}

/** Sends a reply to a comment. */
export function LeaveCommentSheet({
  visible,
  productId,
  commentId: parentId,
  onCloseSheet,
  onSuccessAction,
}: LeaveCommentSheetProps) {
  const target = { productId, parentId };
  return (
    <WritingSheet
      visible={visible}
      purpose={commentPurposeOf(target)}
      title={t('access.writeSurvey')}
      onClose={onCloseSheet}
    >
      {(close) => (
        <CommentForm
          {...target}
          onSent={() => {
            // Success is told before the sheet closes. Giving up takes the other way, through the
            // sheet's own close.
            onSuccessAction();
            onCloseSheet();
          }}
          onClose={close}
        />
      )}
    </WritingSheet>
  );
}
