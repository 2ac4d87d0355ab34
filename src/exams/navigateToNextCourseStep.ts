import type { AppNavigation } from '#/core/navigation/useAppNavigation';
import { findNextStep } from '#/core/product/stepOrder';
import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';

/** Leaves an exam for what follows it in the course: a note or a lesson, else the course itself. */
export function navigateToNextCourseStep(
  navigation: AppNavigation,
  course: Course,
  step: CourseStep,
) {
  const productId = course.product.id;
  const next = findNextStep(course, step);
  if (next?.type === 'note') {
    navigation.replace('TextLesson', { course, step: next });
  } else if (next?.type === 'lesson') {
    navigation.reopen('ProductAccess', { productId, videoLesson: { step: next, autoPlay: true } });
  } else {
    navigation.reopen('ProductAccess', { productId });
  }
}
