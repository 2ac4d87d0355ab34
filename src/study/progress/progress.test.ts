/*
 * Checks the three calculations on watched percents with small courses built in memory: which
 * lesson comes next, where it starts and how far the course is.
 */
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { calcCourseProgress } from './calcCourseProgress';
import { findLessonToContinue } from './findLessonToContinue';
import { getStartPosition } from './getStartPosition';

const lesson = (id: number, watch_percent?: number, more?: Partial<LessonStep>): LessonStep => ({
  id,
  type: 'lesson',
  watch_percent,
  ...more,
});
/**
 * Each chapter begins with a note, so the cases also prove that steps other than lessons are
 * passed over.
 */
const aCourse = (...chapters: LessonStep[][]): Course => ({
  product: { id: 7 },
  user: {},
  original_lessons: chapters.map((steps) => ({
    steps: [{ id: 99, type: 'note', order: 1 }, ...steps],
  })),
});

// The second case gives the first lesson the order 9 and still expects it: the place in the array
// decides. A course without lessons gives undefined.
test.each([
  ['the first that is not watched to its end', aCourse([lesson(1, 100), lesson(2, 30)]), 2],
  ['as the platform stores them', aCourse([lesson(1, 0, { order: 9 }), lesson(2, 0)]), 1],
  ['in a later chapter', aCourse([lesson(1, 100)], [], [lesson(3)]), 3],
  ['the first again, once all are watched', aCourse([lesson(1, 100)], [lesson(2, 100)]), 1],
  ['no constant one', aCourse([lesson(1, 0, { is_constant: true }), lesson(2, 50)]), 2],
  ['none in a course to read', aCourse([]), undefined],
])('the lesson to go on with: %s', (_, course, id) => {
  expect(findLessonToContinue(course)?.id).toBe(id);
});

// 40 % of ten minutes is 40 * 600 * 10 = 240,000 ms. Without a duration the start is 0.
test.each([
  [100, '00:10:00', 0],
  [40, '00:10:00', 240_000],
  [25, '01:00:00', 900_000],
  [30, undefined, 0],
])('a lesson watched to %d %% of %s goes on at %d ms', (percent, duration, expected) => {
  expect(getStartPosition(lesson(1, percent, { info: { duration } }), percent)).toBe(expected);
});

test('the progress of a course is the mean of its lessons', () => {
  // The lesson without a percent counts as 0: (100 + 50 + 0) / 3 = 50. No lessons give 0 instead
  // of a division by zero.
  expect(calcCourseProgress(aCourse([lesson(1, 100), lesson(2, 50)], [lesson(3)]))).toBe(50);
  expect(calcCourseProgress(aCourse([]))).toBe(0);
});
