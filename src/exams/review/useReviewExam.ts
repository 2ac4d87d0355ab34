/*
 * Loads the full result of an exam for review and offers the ways on from it. The result feeds the
 * question screen and gives its title to a new attempt; course and step are passed along to keep
 * the place in the course.
 */
import { useEffect } from 'react';
import { isAccepted } from '#/core/http/isAccepted';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { examApi } from '../examApi';
import { navigateToNextCourseStep } from '../navigateToNextCourseStep';

export function useReviewExam({ examId, course, step }: RootParams['ReviewExam']) {
  const navigation = useAppNavigation();
  const [result, request] = useAwaited(examApi.getFullResult(examId), ({ data }) => data ?? {});
  // The next visit may follow another attempt, and must not begin with this one's answers.
  useEffect(() => () => void request.mutate(undefined, { revalidate: false }), []);

  const { run: retry, isRunning: isRetrying } = useAction(async () => {
    // A refused retry leaves the review on screen. An accepted one replaces it, so going back from
    // the exam does not return here.
    if (!isAccepted(await examApi.retry(examId).fetch())) return;
    navigation.replace('Exam', { examId, step, course, examTitle: result?.title ?? '' });
  });

  return {
    result,
    request,
    retry,
    isRetrying,
    goToNextLesson: () => navigateToNextCourseStep(navigation, course, step),
    openQuestion: (questionIndex: number) =>
      result && navigation.navigate('ReviewQuestion', { questionIndex, resultData: result }),
  };
}
