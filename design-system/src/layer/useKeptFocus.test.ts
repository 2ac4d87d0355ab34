/*
 * Checks where a screen reader is sent when something opens or is uncovered, and what the native
 * key module is told meanwhile. The hook runs without any view, so titles and pressed elements are
 * plain objects with just an `isConnected` flag.
 */
import { renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance, type Text, TextInput } from 'react-native';
import { useKeptFocus } from './useKeptFocus';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use only outer variables whose
 * names begin with `mock`.
 */
const mockSetReachable = jest.fn(async (_view: number | null, _isReachable: boolean) => {});
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    // The arrow looks the mock up at each call, because the module is requested during the
    // imports, before the constant is set.
    setReachable: (...change: [null, boolean]) => mockSetReachable(...change),
  }),
}));

const title = { current: { isConnected: true } as Text };
const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test('a screen reader begins with the title of what opens, or hears what it is', () => {
  renderHook(() => useKeptFocus(true, title, 'گزینه‌ها'));
  renderHook(() => useKeptFocus(true, { current: null }, 'گزینه‌ها'));
  jest.runAllTimers();
  expect(focus.mock.calls).toEqual([[title.current, 'focus']]);
  expect(announce.mock.calls).toEqual([['گزینه‌ها']]);
});

test.each([
  ['what was pressed', true],
  ['nothing when that has gone', false],
])('from a layer over the page a screen reader comes back to %s', (_, isConnected) => {
  const target = { isConnected } as HostInstance;
  const { result, rerender } = renderHook((isReachable: boolean) => useKeptFocus(isReachable), {
    initialProps: true,
  });
  result.current.onClickCapture({ target });
  // Covering the page clears the first timer before it fires, so only the one set by uncovering
  // asks for a target.
  rerender(false);
  rerender(true);
  // The layer goes more slowly than that, and the cursor with it.
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as HostInstance);
  jest.runAllTimers();
  // A connected element wins before any focused field is considered.
  expect(focus.mock.calls).toEqual(isConnected ? [[target, 'focus']] : []);
});

test('keys stay out of what lies below a layer, and only until that goes', () => {
  const { rerender } = renderHook((isReachable: boolean) => useKeptFocus(isReachable), {
    initialProps: true,
  });
  expect(mockSetReachable).not.toHaveBeenCalled();
  rerender(false);
  // The handle is null because `renderHook` attaches the ref to nothing.
  expect(mockSetReachable).toHaveBeenLastCalledWith(null, false);
  rerender(true);
  expect(mockSetReachable).toHaveBeenLastCalledWith(null, true);
});
