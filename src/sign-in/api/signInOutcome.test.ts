/*
 * Checks how the reply or error of a sign-in is read: whether it met the limit on devices, which
 * id it holds, whom it signs in, and what still reaches a user who has left the page. The first
 * tests pass in finished outcomes. The last one drives `outcomeOf` with a fake call, and changes
 * the page's visibility and the latest name while that call is pending.
 */
import { HttpError } from '#/core/http/HttpError';
import { withoutNulls } from '#/core/http/withoutNulls';
import { noteAttempt } from './noteAttempt';
import { authResultOf, heldBackIdOf, isDeviceLimit, outcomeOf } from './signInOutcome';

/**
 * The mock reads this at each call, so a test can leave the page midway. Jest lifts `jest.mock`
 * above the imports and lets its factory use an outer variable only if the name begins with
 * `mock`.
 */
let mockIsInView = true;
jest.mock('#/core/navigation/notePage', () => ({ notePage: () => () => mockIsInView }));

/** As it arrives. */
const refusal = (data?: object) => withoutNulls({ status: false, data });
const httpError = (code: number, data?: object) => new HttpError('api', '', { code, data });
type Outcome = Parameters<typeof isDeviceLimit>[0];

// In a refusal the mark decides, so an id without it is not handed out. Among HTTP errors the code
// decides: 409 is the limit even without an id, while 422 is not, even with one.
test.each([
  ['a waiting sign-in', refusal({ is_verified: false, temp_id: 't' }), true, 't'],
  ['a mark that says nothing', refusal({ is_verified: null, temp_id: 't' }), true, 't'],
  ['a limit without an id', refusal({ is_verified: false }), true, undefined],
  ['an id without the mark', refusal({ temp_id: 't' }), false, undefined],
  ['a plain refusal', refusal(), false, undefined],
  ['HTTP 409 with an id', httpError(409, { temp_id: 't' }), true, 't'],
  ['HTTP 409 alone', httpError(409), true, undefined],
  ['another HTTP error', httpError(422, { temp_id: 't' }), false, undefined],
])('%s and the limit on devices', (_, outcome, isLimit, tempId) => {
  expect(isDeviceLimit(outcome as Outcome)).toBe(isLimit);
  expect(heldBackIdOf(outcome as Outcome)).toBe(tempId);
});

// The id '1' comes out as the number 1. An empty token, a missing user and missing data each
// throw, although the status is true.
test('an accepted reply signs in, but nobody without a token or a person', () => {
  const result = { token: 'saras', user: { id: 1 } };
  const byText = { token: 'saras', user: { id: '1' } };
  expect(authResultOf({ status: true, data: result })).toEqual(result);
  expect(authResultOf({ status: true, data: byText } as unknown as Outcome)).toEqual(result);
  expect(() => authResultOf({ status: true, data: { ...result, token: '' } })).toThrow();
  expect(() => authResultOf({ status: true, data: { token: 'saras' } } as Outcome)).toThrow();
  expect(() => authResultOf({ status: true } as Outcome)).toThrow();
});

const LET_IN = { status: true, data: { token: 'saras', user: { id: 1 } } };
const WRONG = { status: false, message: 'کد وارد شده درست نیست.' };

// The columns after the title are: whether the user stays, the name of a later attempt or '' for
// none, the reply, and what is told. '۰۹۱۲۱۲۳۴۵۶۷' is the first number in Persian digits, so it
// counts as the same attempt and the late success is kept; '09120000002' is somebody else's, so it
// is dropped.
test.each([
  ['lets in whoever waits', true, '', LET_IN, LET_IN],
  ['lets in whoever has left', false, '', LET_IN, LET_IN],
  ['lets in whoever has asked for a code once more', false, '۰۹۱۲۱۲۳۴۵۶۷', LET_IN, LET_IN],
  ['is too late where somebody else asked for one', false, '09120000002', LET_IN, undefined],
  ['leads nobody on who has left', false, '', refusal({ is_verified: 0, temp_id: 't' }), ''],
  ['tells of a wrong code, too', false, '', WRONG, WRONG.message],
])('a sign-in %s', async (_, stays, nextName, reply, expected) => {
  mockIsInView = true;
  const call = { fetchInBackground: async () => reply } as Parameters<typeof outcomeOf>[1];
  const outcome = outcomeOf('09121234567', call);
  // `outcomeOf` has run up to its first `await` by now, with the page still in view. Leaving and
  // the next attempt must come after it to fall within the wait.
  mockIsInView = stays;
  if (nextName) noteAttempt(nextName);

  const result = await outcome;
  // An error is compared by the message of its cause, a reply as a whole.
  const told = result instanceof HttpError ? (result.cause as Error)?.message : result;
  expect(told).toEqual(expected);
});
