import type { Course } from '#/core/records/Course';
import { storage } from '#/core/storage';
import * as thisRun from './watchedLessons';

interface Sent {
  body: object;
  isCancelled: () => boolean | undefined;
  answer: (status: number) => Promise<void>;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

const sent: Sent[] = [];
globalThis.fetch = jest.fn(
  (_, init) =>
    new Promise<Response>((resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      sent.push({
        body: JSON.parse(String(init?.body)),
        isCancelled: () => init?.signal?.aborted,
        async answer(status) {
          resolve(new Response('{}', { status }));
          await settle();
        },
      });
    }),
);

const signIn = (id: number) => storage.setToken({ token: `of ${id}`, user: { id } });
const at = (time: number) => ({ product_id: '7', lesson_id: '1', time, duration: 80 });
/** A copy of the course in which so much of the lesson was watched. */
const aCourse = (watch_percent: number): Course => ({
  product: { id: 7 },
  user: {},
  original_lessons: [{ steps: [{ id: 1, type: 'lesson', watch_percent }] }],
});
const percentIn = (said: number, { getWatchPercent } = thisRun) =>
  getWatchPercent(7, { id: 1, type: 'lesson', watch_percent: said });

let person = 0;
const NEXT_PERSON = 99;
beforeEach(() => {
  sent.length = 0;
  person += 1;
  signIn(person);
});

test.each([
  ['lost', 503, true],
  ['blocked on its way, as with a VPN', 403, true],
  ['too much at once', 429, true],
  ['refused', 422, false],
  ['told', 200, false],
])('a report that was %s', async (_, status, isToldAgain) => {
  thisRun.reportWatchTime(at(80));
  thisRun.reportMissedWatchTimes();
  expect(sent).toHaveLength(1);
  await sent[0]?.answer(status);
  // It was watched all the same.
  expect(percentIn(30)).toBe(100);

  signIn(NEXT_PERSON);
  expect(percentIn(30)).toBe(30);
  thisRun.reportMissedWatchTimes();
  expect(sent).toHaveLength(1);
  signIn(person);
  thisRun.reportMissedWatchTimes();
  expect(sent.map(({ body }) => body)).toEqual(isToldAgain ? [at(80), at(80)] : [at(80)]);
});

test('what arrived after a sign-out is not told again', async () => {
  thisRun.reportWatchTime(at(80));
  signIn(NEXT_PERSON);
  await sent[0]?.answer(200);
  signIn(person);
  thisRun.reportMissedWatchTimes();
  expect(sent).toHaveLength(1);
});

test('the newer report of a lesson takes the place of the older one, the farther place counts', async () => {
  thisRun.reportWatchTime(at(80));
  thisRun.reportWatchTime(at(20));
  expect(sent.map(({ isCancelled }) => isCancelled())).toEqual([true, false]);
  await sent[1]?.answer(200);
  expect(percentIn(0)).toBe(100);
  thisRun.reportMissedWatchTimes();
  expect(sent[2]?.body).toEqual(at(80));
});

/** What a start of the app knows: only what is stored outlives the one before. */
function startApp() {
  let started: typeof thisRun | undefined;
  const { fetch } = globalThis;
  jest.isolateModules(() => {
    jest.doMock('#/core/storage', () => ({ storage }));
    started = jest.requireActual('./watchedLessons');
  });
  // React Native starts with it, and puts its own in that place.
  globalThis.fetch = fetch;
  if (!started) throw new Error('No module');
  return started;
}

test('a lesson that was finished without a connection stays so in each old copy of its course', async () => {
  const flight = startApp();
  flight.reportWatchTime(at(80));
  await sent[0]?.answer(503);
  const home = startApp();
  home.reportMissedWatchTimes();
  await sent[1]?.answer(200);
  // It was on its way already.
  home.trustCourse(aCourse(30));
  expect(percentIn(30, home)).toBe(100);

  const nextFlight = startApp();
  expect(percentIn(30, nextFlight)).toBe(100);
  nextFlight.reportMissedWatchTimes();
  expect(sent).toHaveLength(2);
  // From here on the platform's own word counts.
  nextFlight.trustCourse(aCourse(90));
  expect(percentIn(90, nextFlight)).toBe(90);
});
