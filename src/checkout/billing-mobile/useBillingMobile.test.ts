/*
 * Runs the billing hook with the real sheets against a faked `fetch`, so that the request, the
 * reading of the answer and the change of step are tested together. Each test sets `reply`, acts
 * through the hook, then looks at `sent`, the step and the calls of `pay`. The last table tests
 * the rules of the number field alone.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showErrorMessage } from '#/core/messages';
import { NameAndFamilyValidationSchema } from './NameAndFamilyValidationSchema';
import { useBillingMobile } from './useBillingMobile';
import { useBillingSheets } from './useBillingSheets';

// Only the error message is faked; `parseErrorMessage` stays real, as the hook takes the text of a
// wrong code from it.
jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
}));

/**
 * Read at the time of each request, so a test can change it between two steps. `after` holds the
 * answer back until it resolves.
 */
let reply: { status?: number; body: object; after?: Promise<void> };
const sent: unknown[] = [];
globalThis.fetch = jest.fn(async (_, init) => {
  // Noted before the wait, so a request counts as sent while its answer is still held back.
  sent.push(JSON.parse(String(init?.body)));
  await reply.after;
  return new Response(JSON.stringify(reply.body), { status: reply.status ?? 200 });
});

const pay = jest.fn(async () => {});
const MOBILE = '09121234567';

/**
 * Leaves the hook at the step `mobile`, where `submitMobile` has to start: at another step its
 * answer is dropped.
 */
function ask() {
  const { result } = renderHook(() => useBillingMobile(useBillingSheets(), pay));
  act(() => result.current.ask('verify_phone_number'));
  return result;
}

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but not this array, which is filled by hand.
  sent.length = 0;
});

const sentCode = (status: boolean) => ({
  data: { mobile: { status, remain_time: 90, mobile: MOBILE, message: 'پیام سرور' } },
});

// The columns are the answer, the step after it, the error shown and the number of payments. A 422
// counts as sent if its data holds a `mobile` with a true `status`; an empty body means that no
// code is needed, so the sheet closes and `pay` runs.
test.each([
  ['is sent', { body: sentCode(true) }, 'code', undefined, 0],
  ['was sent a moment ago', { status: 422, body: sentCode(true) }, 'code', undefined, 0],
  ['is not needed', { body: {} }, undefined, undefined, 1],
  ['is refused', { status: 422, body: sentCode(false) }, 'mobile', 'پیام سرور', 0],
  ['is refused in few words', { status: 422, body: { message: 'نشد' } }, 'mobile', 'نشد', 0],
  ['is refused politely', { body: { status: false, message: 'نشد' } }, 'mobile', 'نشد', 0],
])('a code that %s', async (_, answer, step, message, payments) => {
  reply = answer;
  const billing = ask();
  await act(() => billing.current.submitMobile(MOBILE));
  expect(sent).toEqual([{ mobile: MOBILE }]);
  expect(billing.current.step).toBe(step);
  expect(jest.mocked(showErrorMessage).mock.lastCall?.[0]).toBe(message);
  expect(pay).toHaveBeenCalledTimes(payments);
});

test('the right code leads on to pay, a wrong one stays with its error', async () => {
  reply = { body: sentCode(true) };
  const billing = ask();
  await act(() => billing.current.submitMobile(MOBILE));
  // `status` and `message` are not kept: the code's sheet gets only the number and the time left.
  expect(billing.current.sentCode).toEqual({ mobile: MOBILE, remain_time: 90 });

  reply = { body: { status: false, message: 'کد درست نیست.' } };
  await act(() => billing.current.submitCode('11111'));
  expect(billing.current).toMatchObject({ step: 'code', otpErrMsg: 'کد درست نیست.' });

  reply = { body: {} };
  await act(() => billing.current.submitCode('12345'));
  expect(sent.at(-1)).toEqual({ mobile: MOBILE, code: '12345' });
  expect(billing.current.step).toBeUndefined();
  expect(pay).toHaveBeenCalledTimes(1);
});

// Both a missing number and a null one must fall back to the typed one, or the code would be sent
// without the number it belongs to.
test.each([
  ['names none', {}],
  ['has none to name', { mobile: null }],
])('a code goes with the typed number when the server %s', async (_, mobile) => {
  reply = { body: { data: { mobile: { status: true, ...mobile } } } };
  const billing = ask();
  await act(() => billing.current.submitMobile(MOBILE));
  await act(() => billing.current.submitCode('12345'));
  expect(sent.at(-1)).toEqual({ mobile: MOBILE, code: '12345' });
});

test('whoever closes the sheet while the server thinks does not pay', async () => {
  let answer = () => {};
  const after = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // An empty body would lead straight to `pay` if the sheet were still open, so only the closing
  // can keep it from running.
  reply = { body: {}, after };
  const billing = ask();
  // `submitMobile` is not awaited here: its promise can't end before `answer` is called below.
  await act(async () => {
    billing.current.submitMobile(MOBILE);
  });
  act(() => billing.current.close('mobile'));
  await act(async () => answer());
  // Shows that the action has ended, so that `pay` isn't checked too early.
  expect(billing.current.isSendingMobile).toBe(false);
  expect(pay).not.toHaveBeenCalled();
});

// Ten digits are right without the leading zero and eleven with it: `0912123456` has ten but
// begins with `09`, so one is lacking. The same texts all pass when no number is required.
test.each([
  ['', 'common.required'],
  ['091212345', 'login.validation.phoneLengthError'],
  ['0912123456', 'login.validation.phoneLengthError'],
  ['91212345678', 'login.validation.phoneLengthError'],
  ['9121234567', undefined],
  [MOBILE, undefined],
])('the number "%s", as it is typed', (mobile, error) => {
  expect(NameAndFamilyValidationSchema(true).mobile?.(mobile, { mobile })).toBe(error);
  expect(NameAndFamilyValidationSchema(false).mobile?.(mobile, { mobile })).toBeUndefined();
});
