/*
 * Runs the real host and `snackService` together on fake timers, to check how long a snack stays,
 * which callbacks it calls and how a newer one replaces it. Mounting the host in `beforeEach`
 * registers the listener that `showSnack` needs. The times below build on the service's default of
 * 4000 ms and a way out of 300 ms.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ThemeProvider } from '../theme/theme';
import { SnackbarHost } from './SnackbarHost';
import { hideSnack, showSnack } from './snackService';

beforeEach(() => {
  // Comes before `render`, so that timers set while mounting are fake as well.
  jest.useFakeTimers();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ThemeProvider theme="light">
        <SnackbarHost />
      </ThemeProvider>
    </SafeAreaInsetsContext>,
  );
});

/**
 * The service sets the host's state from outside React; `act` has the result drawn before the next
 * line looks for it.
 */
const show = (options: Parameters<typeof showSnack>[0]) => act(() => showSnack(options));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('a snack leaves after its time and the way out', () => {
  const onDismiss = jest.fn();
  show({ text: 'saved', onDismiss });
  pass(4000);
  // One millisecond short of the 300 of the way out, so the snack must still be there and its
  // owner not yet told.
  pass(299);
  expect(screen.getByText('saved')).toBeTruthy();
  expect(onDismiss).not.toHaveBeenCalled();
  pass(1);
  expect(screen.queryByText('saved')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('a newer snack takes the place of one that is leaving, with its whole time and no word to the old', () => {
  const onDismiss = jest.fn();
  show({ text: 'old', onDismiss });
  // 100 ms into the old snack's way out, which would have ended at 4300.
  pass(4100);
  show('new');
  expect(screen.queryByText('old')).toBeNull();
  // Long past the old snack's end, yet short of the new one's own 4000: neither the old timer nor
  // the old callback may fire here.
  pass(3999);
  expect(screen.getByText('new')).toBeTruthy();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a snack stays as long as the phone grants whoever is slow to press', async () => {
  jest.mocked(AccessibilityInfo.getRecommendedTimeoutMillis).mockResolvedValueOnce(10_000);
  show('before the phone has told');
  // Lets the mocked promise settle, so that the 10 seconds are known before the next snack is
  // shown.
  await act(async () => {});
  show('removed');
  pass(9999);
  expect(screen.getByText('removed')).toBeTruthy();
  pass(1);
  pass(300);
  expect(screen.queryByText('removed')).toBeNull();
});

test('without a time-out a snack stays until it is hidden', () => {
  const onClose = jest.fn();
  const onDismiss = jest.fn();
  show({ text: 'offline', timeout: 0, onClose, onDismiss });
  pass(60_000);
  expect(screen.getByText('offline')).toBeTruthy();
  act(hideSnack);
  pass(300);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  // `onClose` is kept for the user's own closing; `hideSnack` leads to `onDismiss` alone.
  expect(onClose).not.toHaveBeenCalled();
});

test('a snack may follow from the end of another', () => {
  // Works because the host clears its state before it calls `onDismiss`; the other way round, the
  // follower would be wiped at once.
  show({ text: 'removed', onDismiss: () => showSnack('gone for good') });
  pass(4000);
  pass(300);
  expect(screen.getByText('gone for good')).toBeTruthy();
  pass(4000);
  pass(300);
  expect(screen.queryByText('gone for good')).toBeNull();
});

test('a snack that is hidden at once tells its owner, too', () => {
  const onDismiss = jest.fn();
  act(() => {
    showSnack({ text: 'loading', onDismiss });
    // Both updates fall into one `act`, so the host first sees this snack already hidden and its
    // effect has to report the end.
    hideSnack();
  });
  pass(300);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('loading')).toBeNull();
});

test('the close button tells the owner; `hideCloseIcon` false leaves it out', () => {
  const onClose = jest.fn();
  show({ text: 'saved', onClose });
  fireEvent.press(screen.getByRole('button'));
  expect(onClose).toHaveBeenCalledTimes(1);
  show({ text: 'saved', hideCloseIcon: false });
  expect(screen.queryByRole('button')).toBeNull();
});

test('nothing is shown or counted without a host', () => {
  // Unmounting removes the listener, and `showSnack` then returns before it raises its count.
  screen.unmount();
  expect(showSnack('lost')).toBeUndefined();
});
