import { isTextStep } from '#/core/product/steps';
import type { CourseChapter } from '#/core/records/CourseChapter';
import type { CourseStep } from '#/core/records/CourseStep';

/** The steps of a chapter as its list shows them: in their order, without single questions. */
export const getListedSteps = ({ steps = [] }: Pick<CourseChapter, 'steps'>): CourseStep[] =>
  steps.filter(isListed).sort((one, other) => (one.order ?? 0) - (other.order ?? 0));

const isListed = (step: CourseStep) =>
  !step.type || step.type === 'lesson' || step.type === 'exam' || isTextStep(step);
