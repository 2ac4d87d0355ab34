/*
 * Follows `tell` and `lead` on a faked clock, to show that the focus moves before the word is
 * spoken.
 */
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { readerFocus } from './readerFocus';

test('what is said as a sheet closes is heard once the focus has gone back', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();

  readerFocus.tell('حذف شد');
  // The page learns of it a little later.
  jest.advanceTimersByTime(100);
  // Called at 100 ms, this puts the rest time at 1100: the focus goes at 600, and the speaker
  // waking at 500 waits another 600.
  readerFocus.lead(() => ({}) as HostInstance);
  jest.advanceTimersByTime(500);
  expect(focus).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(400);
  expect(announce).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(announce.mock.calls).toEqual([['حذف شد']]);
});
