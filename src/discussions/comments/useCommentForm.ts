import { courseApi } from '#/core/api/courseApi';
import { useForm } from '#/core/forms/useForm';
import { accepted } from '#/core/http/accepted';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { commentValidationSchema } from './commentValidationSchema';

interface CommentFormOptions {
  productId: number | string;
  /** The comment that is answered. */
  parentId?: number;
  onSent: () => void;
}

/** The text of a new comment, which is kept until the platform has accepted it. */
export function useCommentForm({ productId, parentId, onSent }: CommentFormOptions) {
  const form = useForm({ comment: '' }, commentValidationSchema);

  /** The text leaves the form even when the page was left: it must not be sent twice. */
  async function post() {
    const comment = {
      comment: form.values.comment,
      comment_post_ID: String(productId),
      ...(parentId && { comment_parent: String(parentId) }),
    };
    accepted(await courseApi.postComment(comment).fetchInBackground());
    form.reset();
  }

  const { run: send, isRunning: isSending } = useAction(async () => {
    await whileInView(post());
    onSent();
  });

  return {
    field: form.field('comment'),
    isValid: form.isValid,
    isSending,
    send,
    /** Empties the form, unless its text is on its way: the platform may still refuse it. */
    discard() {
      if (!isSending) form.reset();
    },
  };
}

export type CommentFormState = ReturnType<typeof useCommentForm>;
