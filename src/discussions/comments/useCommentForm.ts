import { useEffect } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useForm } from '#/core/forms/useForm';
import { accepted } from '#/core/http/accepted';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { commentValidationSchema } from './commentValidationSchema';

export interface CommentTarget {
  productId: number | string;
  /** The comment that is answered. */
  parentId?: number;
}

interface CommentFormOptions extends CommentTarget {
  onSent: () => void;
  onClose: () => void;
}

/** Under which a comment is kept until the platform has accepted it. */
export const commentPurposeOf = ({ productId, parentId }: CommentTarget) =>
  parentId ? `answer to comment ${parentId}` : `comment on ${productId}`;

/** The text of a new comment. */
export function useCommentForm({ onSent, onClose, ...target }: CommentFormOptions) {
  const unsent = useUnsentText<{ comment: string }>(commentPurposeOf(target), {
    onArrived: onClose,
  });
  const form = useForm(unsent.start ?? { comment: '' }, commentValidationSchema);
  useEffect(() => unsent.keep(form.values), [form.values]);

  async function post() {
    const { productId, parentId } = target;
    const comment = {
      comment: form.values.comment,
      comment_post_ID: String(productId),
      ...(parentId && { comment_parent: String(parentId) }),
    };
    accepted(await courseApi.postComment(comment).fetchInBackground());
    onSent();
    return true;
  }

  return {
    field: form.field('comment'),
    isValid: form.isValid,
    isSending: unsent.isOnItsWay,
    send: () => unsent.send(form.values, post),
  };
}
