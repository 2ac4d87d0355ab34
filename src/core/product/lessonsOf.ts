import type { Course } from '#/core/records/Course';

/** The lessons of a course as the platform stores them, which need not be the order of the topics. */
export const lessonsOf = ({ original_lessons = [] }: Pick<Course, 'original_lessons'>) =>
  original_lessons.flatMap(({ steps = [] }) => steps).filter((step) => step.type === 'lesson');
