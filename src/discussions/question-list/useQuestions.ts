import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { courseApi } from '#/core/api/courseApi';
import type { Question } from '#/core/records/Question';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import { withSwitchedLike } from '../questions/likes';
import { changePost } from '../questions/posts';
import { type QuestionSort, questionSortItems } from './questionSortItems';
import { useOwnQuestion } from './useOwnQuestion';

export function useQuestions(productId: number | string) {
  const [sort, setSort] = useState<QuestionSort>('date');
  const sortItem = questionSortItems.find(({ id }) => id === sort);
  const list = useRequestInfinite((page) =>
    courseApi.questions(productId, { page, limit: 10, showHtml: 1, ...sortItem?.request }),
  );
  useFailureMessage(list.request.renewalFailure);

  const sheets = useSheets<{ kind: 'sorts' | 'options' | 'edit'; question?: Question }>();

  // Whoever comes back finds the first page, and what has changed on it.
  const startAnew = useLatestCallback(() => list.reset());
  useFocusEffect(useCallback(() => startAnew, [startAnew]));

  /** Puts a changed page in its place until the platform has sent it again. */
  function changePageOf(id: number, change: (questions: Question[]) => Question[]) {
    const place = list.data.findIndex(({ data }) => data?.some((question) => question.id === id));
    const page = list.data[place];
    if (page) list.mutatePage(place, { ...page, data: change(page.data ?? []) });
  }

  const own = useOwnQuestion({
    productId,
    onEdited() {
      sheets.close('edit');
      list.reset();
    },
    onRemoved: (removed) =>
      changePageOf(removed, (questions) => questions.filter(({ id }) => id !== removed)),
  });

  return {
    ...list,
    sort,
    setSort,
    sortTitle: sortItem?.title,
    sheets,
    ...own,
    handleLikeChanged: (liked: number) =>
      changePageOf(liked, (questions) => changePost(questions, liked, withSwitchedLike)),
  };
}
