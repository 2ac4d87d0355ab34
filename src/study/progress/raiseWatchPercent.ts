import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';

type Contents = Pick<Course, 'original_lessons'>;

/** A course of which more was watched. All that doesn't change is shared with the one before. */
export function raiseWatchPercent<Some extends Contents>(
  course: Some,
  lessonId: number,
  percent: number,
): Some {
  const raise = (step: CourseStep) =>
    step.id === lessonId && step.type === 'lesson' && percent > (step.watch_percent ?? 0)
      ? { ...step, watch_percent: percent }
      : step;
  const chapters = course.original_lessons?.map((chapter) => {
    const { steps = [] } = chapter;
    const raised = steps.map(raise);
    return raised.some((step, place) => step !== steps[place])
      ? { ...chapter, steps: raised }
      : chapter;
  });
  return { ...course, original_lessons: chapters };
}
