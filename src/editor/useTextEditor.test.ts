import { act, renderHook } from '@testing-library/react-native';
import { useTextEditor } from './useTextEditor';

test('what was saved is not saved again by a press on the sheet that goes', async () => {
  const onSubmit = jest.fn(async () => true);
  const { result } = renderHook(() => useTextEditor({ purpose: 'a note', onSubmit }));
  act(() => result.current.handleReport('<p>a</p>', 'a', false));
  await act(async () => result.current.onSubmit());
  await act(async () => result.current.onSubmit());
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
