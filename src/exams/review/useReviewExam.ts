import { useState } from 'react';
import { isAccepted } from '#/core/http/isAccepted';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ExamFullResult } from '#/core/records/ExamFullResult';
import { useAction } from '#/core/requests/useAction';
import { examApi } from '../examApi';
import { navigateToNextCourseStep } from '../navigateToNextCourseStep';
import { useFirstLoad } from '../useFirstLoad';

export function useReviewExam({ examId, course, step }: RootParams['ReviewExam']) {
  const navigation = useAppNavigation();
  const [result, setResult] = useState<ExamFullResult>();

  const { isLoading, loadMissing } = useFirstLoad(async () => {
    const reply = await examApi.getFullResult(examId).fetch();
    if (isAccepted(reply)) setResult(reply.data ?? {});
  }, !!result);

  const { run: retry, isRunning: isRetrying } = useAction(async () => {
    if (!isAccepted(await examApi.retry(examId).fetch())) return;
    navigation.replace('Exam', { examId, step, course, examTitle: result?.title ?? '' });
  });

  return {
    result,
    isLoading,
    reload: loadMissing,
    retry,
    isRetrying,
    goToNextLesson: () => navigateToNextCourseStep(navigation, course, step),
    openQuestion: (questionIndex: number) =>
      result && navigation.navigate('ReviewQuestion', { questionIndex, resultData: result }),
  };
}
