import { act, renderHook } from '@testing-library/react-native';
import type { LessonStep } from '#/core/records/CourseStep';
import { storage } from '#/core/storage';
import { reportLessonEnds } from '../progress/lessonEnds';
import { useWatchTime } from './useWatchTime';

interface Sent {
  body: Record<string, unknown>;
  isCancelled: () => boolean | undefined;
  answer: (status: number) => Promise<void>;
}

const sent: Sent[] = [];
globalThis.fetch = jest.fn(
  (_, init) =>
    new Promise<Response>((resolve) => {
      sent.push({
        body: JSON.parse(String(init?.body)),
        isCancelled: () => init?.signal?.aborted,
        answer: (status) => act(async () => resolve(new Response('{}', { status }))),
      });
    }),
);

const lesson = (id: number, more?: Partial<LessonStep>): LessonStep => ({
  id,
  type: 'lesson',
  ...more,
});
const onWatch = jest.fn();

const open = (step = lesson(1)) =>
  renderHook((shown: LessonStep) => useWatchTime(7, shown, onWatch), { initialProps: step });

beforeEach(() => {
  sent.length = 0;
  onWatch.mockClear();
  storage.setToken({ token: 'saras', user: { id: 1 } });
});

/** Plays from one second to another in steps that a timer gives. */
function watch({ current }: ReturnType<typeof open>['result'], from: number, to: number, step = 1) {
  for (let time = from; time <= to; time += step) current.onProgress(time, 600.4);
}

test('each half minute of watching is reported with the place in the lesson', async () => {
  const { result } = open();
  watch(result, 0, 61);
  expect(sent.map(({ body }) => body)).toEqual([
    { duration: 600, time: 30, lesson_id: '1', product_id: '7' },
    { duration: 600, time: 60, lesson_id: '1', product_id: '7' },
  ]);
  await sent[1]?.answer(200);
  expect(onWatch.mock.calls).toEqual([[1, 10]]);
});

test('a jump and a higher speed count nothing, the end counts all', async () => {
  const { result } = open();
  watch(result, 0, 20);
  watch(result, 300, 308);
  expect(sent).toEqual([]);
  watch(result, 310, 599, 1.5);
  expect(sent).toEqual([]);
  result.current.onEnd(600, 600);
  expect(sent[0]?.body).toMatchObject({ time: 600, duration: 600 });
  await sent[0]?.answer(200);
});

test('a late reply changes only the lesson that it is about', async () => {
  const { result, rerender } = open();
  result.current.onEnd(600, 600);
  rerender(lesson(2));
  watch(result, 0, 30);
  await sent[0]?.answer(200);
  expect(onWatch.mock.calls).toEqual([[1, 100]]);
});

test.each([
  ['lost', 503, true],
  ['blocked on its way, as with a VPN', 403, true],
  ['too much at once', 429, true],
  ['refused', 422, false],
  ['told', 200, false],
])('the end of a lesson that was %s', async (_, status, isToldAgain) => {
  const { result } = open();
  result.current.onEnd(600, 600);
  // Nobody offers a lesson again that was watched without a connection.
  expect(onWatch.mock.calls).toEqual([[1, 100]]);
  reportLessonEnds();
  expect(sent).toHaveLength(1);
  await sent[0]?.answer(status);

  storage.setToken({ token: 'rezas', user: { id: 3 } });
  reportLessonEnds();
  expect(sent).toHaveLength(1);
  storage.setToken({ token: 'saras', user: { id: 1 } });
  reportLessonEnds();
  expect(sent).toHaveLength(isToldAgain ? 2 : 1);
  await sent[1]?.answer(200);
});

test('a newer report of a lesson takes the place of the older one, and a lost one is silent', async () => {
  const { result } = open();
  watch(result, 0, 60);
  expect(sent.map(({ isCancelled }) => isCancelled())).toEqual([true, false]);
  await sent[1]?.answer(500);
  expect(onWatch).not.toHaveBeenCalled();
});

test('a constant lesson is not reported', () => {
  const { result } = open(lesson(1, { is_constant: true }));
  watch(result, 0, 60);
  result.current.onEnd(600, 600);
  expect(sent).toEqual([]);
});
