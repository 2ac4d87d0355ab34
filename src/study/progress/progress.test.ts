import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { storage } from '#/core/storage';
import { calcCourseProgress } from './calcCourseProgress';
import { findLessonToContinue } from './findLessonToContinue';
import { getStartPosition } from './getStartPosition';
import { createLessonProgress } from './LessonProgress';
import { keepLessonEnd } from './lessonEnds';
import { raiseWatchPercent } from './raiseWatchPercent';

const lesson = (id: number, watch_percent?: number, more?: Partial<LessonStep>): LessonStep => ({
  id,
  type: 'lesson',
  watch_percent,
  ...more,
});
const contents = (...chapters: LessonStep[][]): Pick<Course, 'original_lessons'> => ({
  original_lessons: chapters.map((steps) => ({
    steps: [{ id: 99, type: 'note', order: 1 }, ...steps],
  })),
});
const percentOf = ({ watch_percent = 0 }: LessonStep) => watch_percent;

test.each([
  ['the first that is not watched to its end', contents([lesson(1, 100), lesson(2, 30)]), 2],
  ['as the platform stores them', contents([lesson(1, 0, { order: 9 }), lesson(2, 0)]), 1],
  ['in a later chapter', contents([lesson(1, 100)], [], [lesson(3)]), 3],
  ['the first again, once all are watched', contents([lesson(1, 100)], [lesson(2, 100)]), 1],
  ['no constant one', contents([lesson(1, 0, { is_constant: true }), lesson(2, 50)]), 2],
  ['none in a course to read', contents([]), undefined],
])('the lesson to go on with: %s', (_, course, id) => {
  expect(findLessonToContinue(course, percentOf)?.id).toBe(id);
});

test.each([
  [100, '00:10:00', 0],
  [40, '00:10:00', 240_000],
  [25, '01:00:00', 900_000],
  [30, undefined, 0],
])('a lesson watched to %d %% of %s goes on at %d ms', (percent, duration, expected) => {
  expect(getStartPosition(lesson(1, percent, { info: { duration } }), percent)).toBe(expected);
});

test('the progress of a course is the mean of its lessons', () => {
  expect(calcCourseProgress(contents([lesson(1, 100), lesson(2, 50)], [lesson(3)]))).toBe(50);
  expect(calcCourseProgress(contents([]))).toBe(0);
});

test('a finished lesson stays so, whatever the platform still says of it, for whoever finished it', () => {
  const course: Course = {
    product: { id: 7 },
    user: {},
    ...contents([lesson(1, 30), lesson(2, 30)]),
  };
  const readPercents = (userId: number) => {
    storage.setToken({ token: `of ${userId}`, user: { id: userId } });
    const progress = createLessonProgress();
    progress.readCourse(course);
    return lessonsOf(course).map(progress.getWatchPercent);
  };
  expect(readPercents(1)).toEqual([30, 30]);
  keepLessonEnd({ product_id: '7', lesson_id: '2', time: 80, duration: 80 });
  expect(readPercents(1)).toEqual([30, 100]);
  expect(readPercents(3)).toEqual([30, 30]);
});

test('a higher percent changes its lesson alone, a lower one nothing', () => {
  const course = contents([lesson(1, 50), lesson(2)], [lesson(3)]);
  const raised = raiseWatchPercent(course, 1, 80);
  expect(calcCourseProgress(raised)).toBe(27);
  expect(calcCourseProgress(course)).toBe(17);
  expect(raised.original_lessons?.[0]?.steps?.[2]).toBe(course.original_lessons?.[0]?.steps?.[2]);
  expect(raised.original_lessons?.[1]).toBe(course.original_lessons?.[1]);
  expect(raiseWatchPercent(course, 1, 20)).toEqual(course);
});
