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
  const start = () => ({ listed, posts: [listed, ...flattenReplies(listed)] });
  const [held, setHeld] = useState(start);
  if (held.listed !== listed) setHeld(start());
  const [question = listed, ...replies] = held.posts;
  const { sheet, open: openSheet, close: closeSheet } = useSheets<OpenSheet>();
  const change = (changed: (posts: Question[]) => Question[]) =>
    setHeld(({ listed, posts }) => ({ listed, posts: changed(posts) }));

  const own = useOwnQuestion({
    productId,
    onEdited(id, content) {
      closeSheet(sheet);
      change((posts) => changePost(posts, id, () => ({ content })));
    },
    onRemoved(removed) {
      closeSheet();
      if (removed === question.id) navigation.goBack();
      else change((posts) => posts.filter(({ id }) => id !== removed));
    },
  });

  return {
    question,
    replies,
    sheet,
    openSheet,
    closeSheet,
    ...own,
    handleLikeChanged: (id: number) => change((posts) => changePost(posts, id, withSwitchedLike)),
    sendReply(content: string): Promise<boolean> {
      const post = { content, parent_id: question.id };
      return deliver(courseApi.postQuestion(productId, post), (_, isPageInView) => {
        if (isPageInView) showInfoMessage(t('access.successReply'));
      });
    },
  };
}
