import { act, renderHook } from '@testing-library/react-native';
import { useTextEditor } from './useTextEditor';

const write = (purpose: string, onSubmit: () => Promise<boolean>, onClose = jest.fn()) => ({
  onClose,
  ...renderHook(() => useTextEditor({ purpose, onSubmit, onClose })),
});

test('what was saved is not saved again by a press on the sheet that goes', async () => {
  const onSubmit = jest.fn(async () => true);
  const { result } = write('a note', onSubmit);
  act(() => result.current.handleReport('<p>a</p>', 'a', false));
  await act(async () => result.current.onSubmit());
  await act(async () => result.current.onSubmit());
  expect(onSubmit).toHaveBeenCalledTimes(1);
});

test.each([
  ['accepted', true, '', 1],
  ['refused', false, '<p>a</p>', 0],
])(
  'a text on its way waits in an editor that opens again, until it is %s',
  async (_, isAccepted, left, closings) => {
    let answer = (_: boolean) => {};
    const onSubmit = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
    const first = write('a slow note', onSubmit);
    act(() => first.result.current.handleReport('<p>a</p>', 'a', false));
    act(() => first.result.current.onSubmit());
    first.unmount();

    const again = write('a slow note', onSubmit);
    expect(again.result.current).toMatchObject({ startValue: '<p>a</p>', isSubmitting: true });
    act(() => again.result.current.onSubmit());
    expect(onSubmit).toHaveBeenCalledTimes(1);
    await act(async () => answer(isAccepted));
    expect(again.onClose).toHaveBeenCalledTimes(closings);
    expect(first.onClose).not.toHaveBeenCalled();
    expect(write('a slow note', onSubmit).result.current.startValue).toBe(left);
  },
);
