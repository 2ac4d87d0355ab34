/*
 * Runs `sendCode` against a mocked `fetch`, to see what it makes of incomplete replies and of a
 * refusal because of an earlier code.
 */
import { sendCode } from './sendCode';

const MOBILE = '09121234567';
/**
 * Read when `fetch` is called, so a test sets it just before.
 */
let answer: [status: number, body: object];
globalThis.fetch = jest.fn(
  async () => new Response(JSON.stringify(answer[1]), { status: answer[0] }),
);

const DATA = { mobile: MOBILE, remain_time: 90 };

test.each([
  ['all', DATA, 90],
  ['no number', { ...DATA, mobile: null }, 90],
  ['no time', { ...DATA, remain_time: null }, undefined],
  ['nothing', null, undefined],
])('a code is sent to the typed number by a reply with %s', async (_, data, remain_time) => {
  answer = [200, { status: true, data }];
  expect(await sendCode(MOBILE, '')).toEqual({ mobile: MOBILE, remain_time });
});

test('a code that was sent a moment ago will do', async () => {
  // With 30 seconds left the refusal counts as sent; without a time, below, it stays an error.
  answer = [409, { data: { remain_time: 30, mobile: null } }];
  expect(await sendCode(MOBILE, '')).toEqual({ mobile: MOBILE, remain_time: 30 });
  answer = [409, { data: { remain_time: null } }];
  await expect(sendCode(MOBILE, '')).rejects.toMatchObject({ api: true });
});
