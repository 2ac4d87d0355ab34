/*
 * Finds the steps before and after a text lesson and wraps each in a function that opens it. Where
 * there is no such step, the caller gets null in place of a function and can tell the end by it.
 * Text steps stay on this kind of screen; others lead to ProductAccess, where a lesson starts to
 * play.
 */
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { findNextStep, findPreviousStep } from '#/core/product/stepOrder';
import { isTextStep } from '#/core/product/steps';
import type { CourseStep } from '#/core/records/CourseStep';

export function useTextLesson({ course, step }: RootParams['TextLesson']) {
  const navigation = useAppNavigation();

  /** Each step takes this one's place, so that the way back stays as short. */
  const open = (target: CourseStep | null) =>
    target &&
    (() => {
      const productId = course.product.id;
      if (isTextStep(target)) {
        navigation.replace('TextLesson', { course, step: target });
      } else if (target.type === 'lesson') {
        const videoLesson = { step: target, autoPlay: true };
        navigation.reopen('ProductAccess', { productId, videoLesson });
      } else {
        // Any other step, such as an exam, only brings up its course, without naming the step.
        navigation.reopen('ProductAccess', { productId });
      }
    });

  return {
    openNext: open(findNextStep(course, step)),
    openPrevious: open(findPreviousStep(course, step)),
  };
}
