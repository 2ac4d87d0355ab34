/*
 * Feeds the questions tab of a course with data and handlers. One request supplies the list, and
 * the open sheet names the question or reply that is being dealt with. That selection is looked up
 * in the list, and both go to the actions, which write to the platform and change the same list
 * through `request.mutate`. Expanded questions and pending notices are local state keyed by post
 * id, filled by the callbacks handed to the actions. Card handlers only open sheets, flip a card
 * or like, so a write starts from the sheet that follows.
 */
import { ThousandSeparator } from 'design-system';
import { type RefObject, useImperativeHandle, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Course } from '#/core/records/Course';
import type { Question } from '#/core/records/Question';
import { useAwaited } from '#/core/requests/useAwaited';
import { wholeList } from '#/core/requests/wholeList';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { PlayerHandle } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { findPost } from './posts';
import { getQuestionDisplay, type QuestionDisplay } from './questionContent';
import { type PendingNotice, useQuestionActions } from './useQuestionActions';
import { type QuestionSheet, useQuestionSheets } from './useQuestionSheets';

export interface QATabHandle {
  handleCreateQA(): void;
}

export interface QATabProps {
  course: Course;
  /** Gets the tab's handle, for the button that floats over it. */
  qaRef: RefObject<QATabHandle | null>;
  /** Waits while the learner deals with a question. */
  playerRef?: RefObject<PlayerHandle | null>;
}

const NOTHING: QuestionDisplay = { title: '', body: '' };

export function useQATab({ course: { product }, qaRef, playerRef }: QATabProps) {
  const [reply, request] = useAwaited(
    courseApi.questions(product.id, { page: 1, limit: 100, showHtml: 1 }),
    wholeList,
  );
  const questions = reply?.data ?? [];
  // Without a count from the platform, the questions that were loaded are counted, which the
  // request limits to 100.
  const total = reply?.pagination?.total ?? questions.length;

  const sheets = useQuestionSheets(playerRef);
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  // A guest is taken to sign in instead, and the sheet is not opened afterwards. Options sheets
  // skip this check and open directly.
  const write = (sheet: QuestionSheet) => {
    if (isLoggedIn) sheets.open(sheet);
    else navigation.navigate('AuthStack');
  };
  // Without a dependency list the handle is renewed after each render, so it goes by the current
  // `isLoggedIn`.
  useImperativeHandle(qaRef, () => ({ handleCreateQA: () => write({ kind: 'create' }) }));

  const [expandedIds, setExpandedIds] = useState<Record<number, boolean>>({});
  const [pendingNotices, setPendingNotices] = useState<Record<number, PendingNotice>>({});

  const { sheet, close } = sheets;
  // The sheet for a new question carries no selection, hence the `in` check.
  const selected = sheet && 'selected' in sheet ? sheet.selected : undefined;
  // A sheet holds only ids. The post is looked up on each render, so it follows changes to the
  // list.
  const found = findPost(questions, selected);
  const actions = useQuestionActions({
    productId: product.id,
    selected,
    post: found?.post,
    mutate: request.mutate,
    closeSheet: () => close(sheet),
    onPending(id, notice) {
      // The reply to a write may lack an id, and then there is no card to put the notice on.
      if (id) setPendingNotices((notices) => ({ ...notices, [id]: notice }));
    },
    // Set to true rather than flipped, so a question that is already open stays open and shows the
    // new reply.
    onReplied: (id) => setExpandedIds((ids) => ({ ...ids, [id]: true })),
  });

  // They stay the same: a card is drawn again only when its question changes.
  const cardHandlers = {
    onToggleExpand: useLatestCallback((id: number) =>
      setExpandedIds((ids) => ({ ...ids, [id]: !ids[id] })),
    ),
    onReplyPress: useLatestCallback((id: number) =>
      write({ kind: 'reply', selected: { id, kind: 'question' } }),
    ),
    onMorePress: useLatestCallback((id: number) =>
      sheets.open({ kind: 'options', selected: { id, kind: 'question' } }),
    ),
    onReplyMorePress: useLatestCallback((id: number, parentId: number) =>
      sheets.open({ kind: 'options', selected: { id, kind: 'reply', parentId } }),
    ),
    onLikePress: useLatestCallback(actions.toggleLike),
  };

  return {
    ...actions,
    sheets,
    selected,
    request,
    questions,
    statsText: t('access.qaTab.stats', {
      students: ThousandSeparator(product.sold_count ?? 0),
      questions: String(total),
    }),
    /** The question above what is being answered. */
    replyParentQuestion: found?.question,
    editDefaults: editDefaultsOf(selected?.kind === 'reply', found?.post),
    expandedIds,
    cardHandlers,
    pendingNotices,
  };
}

/**
 * Yields what the edit sheet starts with. A reply keeps its whole content as body, since a bold
 * first paragraph there is text and not a packed title.
 */
function editDefaultsOf(isReply: boolean, post?: Question): QuestionDisplay {
  if (!post) return NOTHING;
  return isReply ? { title: '', body: post.content ?? '' } : getQuestionDisplay(post);
}
