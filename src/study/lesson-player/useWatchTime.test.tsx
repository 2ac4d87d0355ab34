/*
 * Plays made-up seconds into the hook and compares the request bodies that come out. A replaced
 * fetch puts each body in one shared list, which is emptied before each test. The ring is read
 * through a second hook, fed by the same store that the player hook writes to.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LessonStep } from '#/core/records/CourseStep';
import { useLessonPercent } from '../progress/lessonProgress';
import { useWatchTime } from './useWatchTime';

const sent: unknown[] = [];
globalThis.fetch = jest.fn(async (_, init) => {
  sent.push(JSON.parse(String(init?.body)));
  return new Response('{}');
});

const lesson = (id: number, more?: Partial<LessonStep>): LessonStep => ({
  id,
  type: 'lesson',
  ...more,
});
const open = (step = lesson(1)) =>
  renderHook((shown: LessonStep) => useWatchTime(7, shown), { initialProps: step });

beforeEach(() => {
  sent.length = 0;
});

/** Plays from one second to another in steps that a timer gives. */
function watch({ current }: ReturnType<typeof open>['result'], from: number, to: number, step = 1) {
  // The handlers are taken from the result at each call, so a call after a rerender reaches those
  // of the new lesson.
  for (let time = from; time <= to; time += step) current.onProgress(time, 600.4);
}

test('each half minute of watching is reported with the place in the lesson', () => {
  const { result, rerender } = open();
  watch(result, 0, 61);
  expect(sent).toEqual([
    { duration: 600, time: 30, lesson_id: '1', product_id: '7' },
    { duration: 600, time: 60, lesson_id: '1', product_id: '7' },
  ]);
  // Seconds 61 to 80 leave 20 counted for lesson 1. Carried over to the 29 of lesson 2, they would
  // bring a third report.
  watch(result, 62, 80);
  rerender(lesson(2));
  watch(result, 0, 29);
  expect(sent).toHaveLength(2);
});

test('a jump and a higher speed count nothing, the end counts all', () => {
  const { result } = open();
  // Counts 20 here and 8 from 300 to 308. The steps of 280, 2 and 1.5 seconds add nothing, so 28
  // stays under the 30 of a report.
  watch(result, 0, 20);
  watch(result, 300, 308);
  watch(result, 310, 599, 1.5);
  expect(sent).toEqual([]);
  result.current.onEnd(600, 600);
  expect(sent).toMatchObject([{ time: 600, duration: 600 }]);
});

test('a lesson that was skipped to its end stands there', () => {
  const { result } = open();
  const ring = renderHook(() => useLessonPercent(7, lesson(1)));
  act(() => result.current.onProgress(0, 600));
  expect(ring.result.current).toBe(0);
  act(() => result.current.onEnd(600, 600));
  expect(ring.result.current).toBe(100);
});

test('a constant lesson is not reported', () => {
  const { result } = open(lesson(1, { is_constant: true }));
  watch(result, 0, 60);
  result.current.onEnd(600, 600);
  expect(sent).toEqual([]);
});
