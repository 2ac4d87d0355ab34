/*
 * Raises toasts through the message helpers and watches which mounted host draws them. Hosts stack
 * in the order they mount, and each `renderHook` stands for one place on screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { showErrorMessage, showNetworkErrorMessage, showUndoToast } from './messages';
import { type ToastKind, useToastHost } from './toasts';

const ALL: ToastKind[] = ['success', 'warning', 'info', 'error', 'undo'];
const PLAIN: ToastKind[] = ['success', 'warning', 'info', 'error'];

const offer = (onUndo: () => void) =>
  act(() => showUndoToast({ message: 'حذف شد.', actionLabel: 'بازگردانی', onUndo }));

test('the topmost host that can draw a toast gets it', () => {
  const screen = renderHook(() => useToastHost(ALL));
  const sheet = renderHook(() => useToastHost(PLAIN));

  act(() => showNetworkErrorMessage());
  expect(sheet.result.current?.kind).toBe('warning');
  expect(screen.result.current).toBeNull();

  // The toast is still showing, so it passes to the host below once the top one is gone.
  sheet.unmount();
  expect(screen.result.current?.kind).toBe('warning');

  // This host is topmost but can't draw an undo toast, so the offer skips it.
  renderHook(() => useToastHost(PLAIN));
  offer(() => {});
  expect(screen.result.current?.kind).toBe('undo');
});

test('undoing hides the toast first; unused, it goes by itself', async () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useToastHost(ALL));
  const onUndo = jest.fn();
  offer(onUndo);
  const undo = result.current?.kind === 'undo' ? result.current.onUndo : () => {};
  await act(async () => undo());
  // The toast has to be gone by the time the undo has run, and the callback runs just once.
  expect(result.current).toBeNull();
  expect(onUndo).toHaveBeenCalledTimes(1);

  offer(onUndo);
  // The offer lasts 4000 ms: still there at 3999, gone one later.
  act(() => jest.advanceTimersByTime(3999));
  expect(result.current).not.toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBeNull();
});

test('a call that breaks off with the connection tells of it in place of the toast', () => {
  const { result } = renderHook(() => useToastHost(ALL));
  act(() => showNetworkErrorMessage());
  expect(result.current).not.toBeNull();
  act(() => showErrorMessage('ارتباط قطع شد.'));
  expect(result.current).toBeNull();

  offer(() => {});
  // The same message leaves an undo offer standing, or the chance to undo would vanish with it.
  act(() => showErrorMessage('ارتباط قطع شد.'));
  expect(result.current?.kind).toBe('undo');
});
