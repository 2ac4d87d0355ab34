import { courseApi } from '#/core/api/courseApi';
import { deliver } from '#/core/unsent/deliver';
import { useUnsentForm } from '#/core/unsent/useUnsentForm';
import { commentValidationSchema } from './commentValidationSchema';

export interface CommentTarget {
  productId: number | string;
  /** The comment that is answered. */
  parentId?: number;
}

export interface CommentFormOptions extends CommentTarget {
  onSent: () => void;
  onClose: () => void;
}

/** Under which a comment is kept until the platform has accepted it. */
export const commentPurposeOf = ({ productId, parentId }: CommentTarget) =>
  parentId ? `answer to comment ${parentId}` : `comment on ${productId}`;

/** The text of a new comment. */
export const useCommentForm = ({ productId, parentId, onSent, onClose }: CommentFormOptions) =>
  useUnsentForm(commentPurposeOf({ productId, parentId }), {
    empty: { comment: '' },
    rules: commentValidationSchema,
    submit({ comment }) {
      const target = {
        comment_post_ID: String(productId),
        ...(parentId && { comment_parent: String(parentId) }),
      };
      return deliver(courseApi.postComment({ comment, ...target }), onSent);
    },
    onArrived: onClose,
  });
