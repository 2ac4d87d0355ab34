/*
 * Checks the order of the survey's steps: from rating to comment, back to the start on closing,
 * and the callbacks at the end. The hook runs with its real API code over a `fetch` that accepts
 * whatever is sent.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useRegisterSurvey } from './useRegisterSurvey';

globalThis.fetch = jest.fn(async () => new Response('{"status":true}'));

/**
 * Shared by the tests, it notes the order in which the owner's callbacks run.
 */
const calls: string[] = [];
const open = (defaultRate: number) =>
  renderHook(
    (props: { defaultRate: number }) =>
      useRegisterSurvey({
        ...props,
        visible: true,
        productId: 1001,
        onClose: () => calls.push('close'),
        onAcceptPress: () => calls.push('accept'),
      }),
    { initialProps: { defaultRate } },
  );

test('one who has rated goes on to the comment, and starts over after closing', async () => {
  const { result } = open(0);
  act(() => result.current.setRate(4));
  expect(result.current.step).toBe('rate');
  await act(() => result.current.saveRate());
  expect(result.current.step).toBe('comment');
  act(() => result.current.close());
  expect(result.current).toMatchObject({ step: 'rate', rate: 0 });
});

test('a rating that the page learns of meanwhile leaves the comment as it is', async () => {
  const { result, rerender } = open(0);
  act(() => result.current.setRate(4));
  await act(() => result.current.saveRate());
  // Plays a page that reloads its course while the comment is being written and now passes the
  // rating in.
  rerender({ defaultRate: 4 });
  expect(result.current.step).toBe('comment');
});

test('an accepted comment closes the sheet before its owner is told', () => {
  const { result } = open(3);
  expect(result.current.step).toBe('comment');
  // Earlier tests may have left entries, as closing adds one too.
  calls.length = 0;
  act(() => result.current.finish());
  expect(calls).toEqual(['close', 'accept']);
});
