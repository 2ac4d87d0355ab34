/*
 * Checks what a reply sends and that its text outlives a form closed before a failure. The fake
 * fetch records the body and answers 100 ms later on a fake clock, which waitForAnswer moves on.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCommentForm } from './useCommentForm';

/** The platform takes a while to answer; null breaks the connection. */
let answer: object | null;
/**
 * Nothing empties this list between tests, so the test that expects exactly one body has to run
 * first.
 */
const sent: unknown[] = [];
globalThis.fetch = jest.fn(async (_, init) => {
  sent.push(JSON.parse(String(init?.body)));
  await new Promise((resolve) => setTimeout(resolve, 100));
  if (!answer) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(answer));
});

const onSent = jest.fn();
const onClose = jest.fn();

const openForm = () =>
  renderHook(() => useCommentForm({ productId: 1001, parentId: 1001010, onSent, onClose }));

function sendReply() {
  const { result: form, unmount } = openForm();
  act(() => form.current.field('comment').onChangeText('ممنون!'));
  // The promise is dropped on purpose: act returns while the request is still under way, so a test
  // can look at isSending or unmount the form.
  act(() => void form.current.send());
  return { form, unmount };
}

const waitForAnswer = () => act(() => jest.advanceTimersByTimeAsync(200));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a reply names its course and the comment it answers, and closes its form once sent', async () => {
  answer = { status: true };
  const { form } = sendReply();
  expect(form.current.isSending).toBe(true);
  await waitForAnswer();
  expect(sent).toEqual([{ comment: 'ممنون!', comment_post_ID: '1001', comment_parent: '1001010' }]);
  expect([onSent, onClose].map((told) => told.mock.calls.length)).toEqual([1, 1]);
  // A form opened afresh starts empty, so the text that was sent is no longer kept.
  expect(openForm().result.current.field('comment').value).toBe('');
});

test.each([
  ['refused', { status: false, message: 'نشد.' }],
  ['lost on its way', null],
])('a text that was %s after its form was closed is there again', async (_, failure) => {
  answer = failure;
  // Unmounting comes before the answer, so the failure arrives when no form is there to show it.
  sendReply().unmount();
  await waitForAnswer();
  expect(onSent).not.toHaveBeenCalled();
  expect(openForm().result.current.field('comment').value).toBe('ممنون!');
});
