/*
 * Drives the verification sheet through typing, incoming messages, page focus and the resend
 * countdown. The SMS reader is replaced by one whose callback the tests call themselves, and the
 * sheet library by plain pass-through components, so the content renders without layout. Time is
 * faked and moves only through the pass helper.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OtpVerificationSheet } from './OtpVerificationSheet';

/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables only if their
 * names start with "mock".
 */
let mockReceiveSms: (text: string) => void;
jest.mock('#/platform/smsReader', () => ({
  readMessages(onMessage: typeof mockReceiveSms) {
    mockReceiveSms = onMessage;
    return () => {};
  },
}));

/** The sheet itself, always open: it opens only where it can be measured. */
jest.mock('@gorhom/portal', () => ({
  Portal: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  default: ({ children }: { children: ReactNode }) => children,
  useBottomSheetModalInternal: () => ({ hostName: 'layers' }),
  BottomSheetScrollView: ({ children }: { children: ReactNode }) => children,
  useBottomSheetInternal: () => ({}),
  useBottomSheet: () => ({ close() {} }),
}));

type Props = ComponentProps<typeof OtpVerificationSheet>;
type Page = NavigationProp<ParamListBase>;

const MOBILE = '09121234567';
const onAcceptPress = jest.fn();

/**
 * The given props are spread last, so a test can override the defaults, such as visible.
 */
const withSheet = (props: Partial<Props>) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <ThemeProvider theme="light">
      <OtpVerificationSheet visible mobile={MOBILE} onAcceptPress={onAcceptPress} {...props} />
    </ThemeProvider>
  </SafeAreaInsetsContext>
);

/** Also under another page. */
const field = () => screen.getByLabelText('کد تأیید را وارد کنید', { includeHiddenElements: true });
const isOffered = (name: string) => screen.queryByText(name) !== null;
/**
 * Wrapped in act so that state set by the timers is rendered before the next assertion.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

// The accept mock is shared by all tests, so its calls are cleared before each.
beforeEach(() => {
  jest.useFakeTimers();
  onAcceptPress.mockClear();
});

test('a code is handed over once it is complete, and goes with the sheet', () => {
  const { rerender } = render(withSheet({}));
  // Four of five digits: leaving the field must not submit them.
  fireEvent.changeText(field(), '1234');
  fireEvent(field(), 'blur');
  expect(onAcceptPress).not.toHaveBeenCalled();
  fireEvent.changeText(field(), '12345');
  fireEvent(field(), 'blur');
  expect(onAcceptPress).toHaveBeenCalledWith('12345', MOBILE);

  // Closing and reopening the same instance must start with an empty field.
  rerender(withSheet({ visible: false }));
  rerender(withSheet({}));
  expect(field().props.value).toBe('');
});

test('a code from an SMS is filled in, and handed over a moment later', () => {
  render(withSheet({}));
  act(() => mockReceiveSms('کد شما: 54321'));
  expect(field().props.value).toBe('54321');
  pass(0.1);
  // Comparing the whole call list also proves that the code was handed over just once.
  expect(onAcceptPress.mock.calls).toEqual([['54321', MOBILE]]);
});

test('a code that comes before its sheet is handed over once that is open', () => {
  const { rerender } = render(withSheet({ visible: false }));
  act(() => mockReceiveSms('کد شما: 54321'));
  pass(1);
  // A full second passes while the sheet is hidden, far more than the delay after an SMS, so the
  // code is waiting for the sheet and not for a timer.
  expect(onAcceptPress).not.toHaveBeenCalled();
  rerender(withSheet({}));
  pass(1);
  expect(onAcceptPress.mock.calls).toEqual([['54321', MOBILE]]);
});

test('a code that another page asked for stays with that page', () => {
  // Poses as the navigation of a page that isn't in front; addListener returns an unsubscribe
  // function, as the real one does.
  const covered: Partial<Page> = { isFocused: () => false, addListener: () => () => {} };
  render(<NavigationContext value={covered as Page}>{withSheet({})}</NavigationContext>);
  act(() => mockReceiveSms('کد شما: 54321'));
  expect(field().props.value).toBe('');
});

test('another code can be had when the time is up; the same time again starts nothing', () => {
  const { rerender } = render(withSheet({ remain_time: 75 }));
  // 75 seconds read as one minute and 15.
  expect(isOffered('01:15 مانده تا دریافت دوباره کد تأیید')).toBe(true);
  pass(75);
  expect(isOffered('ارسال دوباره کد')).toBe(true);
  // The wait is over and the same 75 comes again: the button must stay. Only a different value,
  // 120 below, starts a new countdown.
  rerender(withSheet({ remain_time: 75 }));
  expect(isOffered('ارسال دوباره کد')).toBe(true);
  rerender(withSheet({ remain_time: 120 }));
  expect(isOffered('02:00 مانده تا دریافت دوباره کد تأیید')).toBe(true);
  // Without the resend option neither button appears, even after the time has run out.
  rerender(withSheet({ remain_time: 120, showResendBtn: false }));
  pass(120);
  expect(isOffered('ارسال دوباره کد')).toBe(false);
  expect(isOffered('ویرایش شماره موبایل')).toBe(false);
});
