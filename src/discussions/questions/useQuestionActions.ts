/*
 * Turns what the user does in the question sheets into platform calls and keeps the cached list in
 * step. Each write goes out through `courseApi`. Deletions and likes then patch the list in place
 * without loading it again, new posts load it again, and an edit does both. Sheet state, notices
 * and expansion belong to the caller, which is told through callbacks. The selection and its post
 * come from the caller too, and must belong to the sheet that is open.
 */
import type { KeyedMutator } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage, showSuccessMessage, showUndoSnack } from '#/core/messages';
import type { Question } from '#/core/records/Question';
import { useAction } from '#/core/requests/useAction';
import { deliver } from '#/core/unsent/deliver';
import { sanitizeHtmlForApi } from '#/editor/clean-up/sanitizeHtmlForApi';
import { t } from '#/texts/t';
import { switchLike, withSwitchedLike } from './likes';
import { changePost, type QASelection, removePost } from './posts';
import type { WrittenQuestion } from './QuestionEditorSheet';
import { packQuestionContent } from './questionContent';

/** What became of a post of the user's own; the platform shows it to others once it is approved. */
export type PendingNotice = 'created' | 'edited' | 'replied';

type QuestionsReply = ApiResponse<{ data: Question[] }>;

interface QuestionActionsOptions {
  productId: number;
  /** What the open sheet is about, and the question or reply itself. */
  selected?: QASelection;
  post?: Question;
  /** Of the list's reply. */
  mutate: KeyedMutator<QuestionsReply>;
  closeSheet: () => void;
  onPending: (id: number | undefined, notice: PendingNotice) => void;
  /** A reply was added under a question. */
  onReplied: (questionId: number) => void;
}

/** Asks, answers, changes, removes and likes. */
export function useQuestionActions({
  productId,
  selected,
  post,
  mutate,
  closeSheet,
  onPending,
  onReplied,
}: QuestionActionsOptions) {
  // Changes the cached list without a request. A missing reply, or one whose status is not truthy,
  // is handed back as it was, so a failed load is never turned into a list.
  const patchList = (change: (questions: Question[]) => Question[]) =>
    mutate((reply) => (reply?.status ? withQuestions(reply, change(reply.data ?? [])) : reply), {
      revalidate: false,
    });

  // Undo posts the content again as a new post. Only the content and the parent go along, so likes
  // or replies of the deleted post are not sent. The list is loaded again to pick up the new post.
  async function restore(post: { content: string; parent_id?: number }) {
    const reply = await courseApi.postQuestion(productId, post).fetchInBackground();
    if (isAccepted(reply)) mutate();
  }

  const { run: handleDelete, isRunning: deleteLoading } = useAction(async () => {
    if (!selected) return;
    // `finally` closes the sheet whether the call succeeds or fails, before the outcome is looked
    // at.
    const reply = await courseApi
      .deleteQuestion(productId, selected.id)
      .fetchInBackground()
      .finally(closeSheet);
    if (!isAccepted(reply)) return;
    patchList((list) => removePost(list, selected));
    const isReply = selected.kind === 'reply';
    const message = t(isReply ? 'access.qaTab.deleteAnswerSuccess' : 'access.qaTab.deleteSuccess');
    const content = post?.content;
    // Undo needs something to post again, so without content there is only the message.
    if (!content) return showInfoMessage(message);
    showUndoSnack({
      message,
      actionLabel: t('access.qaTab.undo'),
      // A restored reply has to name its question; a restored question is sent without
      // `parent_id`.
      onUndo: () => restore({ content, ...(isReply && { parent_id: selected.parentId }) }),
    });
  });

  return {
    handleDelete,
    deleteLoading,

    handleCreateQuestion({ title, bodyHtml }: WrittenQuestion): Promise<boolean> {
      const content = packQuestionContent(title, bodyHtml);
      const call = courseApi.postQuestion(productId, { content });
      return deliver(call, ({ data, message }, isPageInView) => {
        // The notice and the reload come before the check, as they matter even if the user has
        // left the page; only the message depends on it.
        onPending(data?.question_id, 'created');
        mutate();
        if (!isPageInView) return;
        showInfoMessage(message || t('access.qaTab.questionPending'), { hideCloseIcon: true });
      });
    },

    async handleEditQuestion({ title, bodyHtml }: WrittenQuestion): Promise<boolean> {
      if (!selected) return false;
      const { id, kind } = selected;
      // Only questions carry a title in their content, so a title given for a reply is dropped
      // here.
      const content =
        kind === 'question' ? packQuestionContent(title, bodyHtml) : sanitizeHtmlForApi(bodyHtml);
      const call = courseApi.editQuestion(productId, id, { content });
      return deliver(call, async ({ data, message }, isPageInView) => {
        if (kind === 'question') onPending(id, 'edited');
        if (isPageInView) showSuccessMessage(message || t('access.qaTab.editPending'));
        // The platform may store the text in another form than was sent; its version wins if it
        // comes back.
        const stored = data?.content ?? content;
        // Awaited so that the new text is in the list before the reload starts.
        await patchList((list) => changePost(list, id, () => ({ content: stored })));
        mutate();
      });
    },

    async handleReplyQuestion({ bodyHtml }: WrittenQuestion): Promise<boolean> {
      if (!selected) return false;
      // Replies hang under the question, not under each other: answering reply 12 of question 5
      // gives 5, and so does answering question 5 itself.
      const parentId = selected.parentId ?? selected.id;
      const post = { content: sanitizeHtmlForApi(bodyHtml), parent_id: parentId };
      return deliver(courseApi.postQuestion(productId, post), ({ data, message }, isPageInView) => {
        onPending(data?.question_id, 'replied');
        onReplied(parentId);
        mutate();
        if (isPageInView) showSuccessMessage(message || t('access.qaTab.replyPending'));
      });
    },

    /** The mark and the number turn only once the platform agrees. */
    async toggleLike(post: Question) {
      // A refused like leaves the list as it was.
      if (!(await switchLike(productId, post))) return;
      patchList((list) => changePost(list, post.id, withSwitchedLike));
    },
  };
}

/** The platform's own count follows one that was removed. */
function withQuestions(reply: QuestionsReply, data: Question[]): QuestionsReply {
  const { pagination, data: former = [] } = reply;
  // With a total of 57, going from 20 loaded questions to 19 gives 56. Removing a reply keeps the
  // length, and so the total. A total that is absent or 0 is passed on unchanged.
  const total = pagination?.total && pagination.total - (former.length - data.length);
  return { ...reply, data, pagination: pagination && { ...pagination, total } };
}
