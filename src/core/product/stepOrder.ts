import type { Course } from '#/core/records/Course';
import type { CourseStep } from '#/core/records/CourseStep';

type Contents = Pick<Course, 'original_lessons'>;
type StepId = Pick<CourseStep, 'id'>;

/** The step to go on with after the given one, of whatever type. */
export const findNextStep = (course: Contents, step: StepId) => findNeighbour(course, step, 1);
export const findPreviousStep = (course: Contents, step: StepId) => findNeighbour(course, step, -1);

function findNeighbour(course: Contents, { id }: StepId, distance: 1 | -1): CourseStep | null {
  const steps = (course.original_lessons ?? []).flatMap((chapter) =>
    [...(chapter.steps ?? [])].sort((one, other) => (one.order ?? 0) - (other.order ?? 0)),
  );
  const place = steps.findIndex((step) => step.id === id);
  return (place >= 0 && steps[place + distance]) || null;
}
