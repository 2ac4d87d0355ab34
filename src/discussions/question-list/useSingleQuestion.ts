import { useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { showInfoMessage } from '#/core/messages';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Question } from '#/core/records/Question';
import { deliver } from '#/core/unsent/deliver';
import { t } from '#/texts/t';
import { useSheets } from '#/widgets/sheets/useSheets';
import { withSwitchedLike } from '../questions/likes';
import { changePost } from '../questions/posts';
import { flattenReplies } from '../questions/questionContent';
import { useOwnQuestion } from './useOwnQuestion';

type OpenSheet =
  | { kind: 'reply' | 'options' | 'edit' }
  /** Of the question or one of its replies. */
  | { kind: 'delete'; id: number };

/** Shown when the page is opened without one. */
const NO_QUESTION: Question = { id: -1 };

/** The page's copy of a question: what changes here, the list learns from the platform. */
export function useSingleQuestion({
  productId,
  question: listed = NO_QUESTION,
}: RootParams['SingleQuestion']) {
  const navigation = useAppNavigation();
  const [held, setHeld] = useState({ listed, question: listed, replies: flattenReplies(listed) });
  if (held.listed !== listed) {
    setHeld({ listed, question: listed, replies: flattenReplies(listed) });
  }
  const { question, replies } = held;
  const { sheet, open: openSheet, close: closeSheet } = useSheets<OpenSheet>();
  const change = (changed: (current: typeof held) => Partial<typeof held>) =>
    setHeld((current) => ({ ...current, ...changed(current) }));

  const own = useOwnQuestion({
    productId,
    onEdited(_, content) {
      closeSheet(sheet);
      change((current) => ({ question: { ...current.question, content } }));
    },
    onRemoved(removed) {
      closeSheet();
      if (removed === question.id) navigation.goBack();
      else change((current) => ({ replies: current.replies.filter(({ id }) => id !== removed) }));
    },
  });

  return {
    question,
    replies,
    sheet,
    openSheet,
    closeSheet,
    ...own,
    handleLikeChanged: (id: number) =>
      change((current) => ({
        question: changePost([current.question], id, withSwitchedLike)[0],
        replies: changePost(current.replies, id, withSwitchedLike),
      })),
    sendReply(content: string): Promise<boolean> {
      const post = { content, parent_id: question.id };
      return deliver(courseApi.postQuestion(productId, post), (_, isPageInView) => {
        if (isPageInView) showInfoMessage(t('access.successReply'));
      });
    },
  };
}
