import { act, renderHook } from '@testing-library/react-native';
import { useCommentForm } from './useCommentForm';

/** The platform takes a while to answer; null breaks the connection. */
let answer: object | null;
const sent: unknown[] = [];
globalThis.fetch = jest.fn(async (_, init) => {
  sent.push(JSON.parse(String(init?.body)));
  await new Promise((resolve) => setTimeout(resolve, 100));
  if (!answer) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(answer));
});

const onSent = jest.fn();

function sendReply() {
  const { result: form } = renderHook(() =>
    useCommentForm({ productId: 1001, parentId: 1001010, onSent }),
  );
  act(() => form.current.field.onChangeText('ممنون!'));
  act(() => void form.current.send());
  return form;
}

const waitForAnswer = () => act(() => jest.advanceTimersByTimeAsync(200));

beforeEach(() => {
  jest.useFakeTimers();
  onSent.mockClear();
});

test('a reply names its course and the comment it answers, and leaves the form once sent', async () => {
  answer = { status: true };
  const form = sendReply();
  expect(form.current.field.value).toBe('ممنون!');
  await waitForAnswer();
  expect(sent).toEqual([{ comment: 'ممنون!', comment_post_ID: '1001', comment_parent: '1001010' }]);
  expect(onSent).toHaveBeenCalledTimes(1);
  expect(form.current.field.value).toBe('');
});

test.each([
  ['refused', { status: false, message: 'نشد.' }],
  ['lost on its way', null],
])(
  'a text that was %s is still there, though its sheet was closed meanwhile',
  async (_, failure) => {
    answer = failure;
    const form = sendReply();
    act(() => form.current.discard());
    await waitForAnswer();
    expect(onSent).not.toHaveBeenCalled();
    expect(form.current.field.value).toBe('ممنون!');
  },
);
