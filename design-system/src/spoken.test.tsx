/*
 * Checks what a screen reader is told, by recording the calls of `announceForAccessibility` and by
 * looking up accessibility labels. Each test draws its element through `show`, which supplies the
 * insets and the theme.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Alert } from './alert/Alert';
import { AppButton } from './button/AppButton';
import { AppInput } from './input/AppInput';
import { SnackbarHost } from './snack/SnackbarHost';
import { showSnack } from './snack/snackService';
import { ThemeProvider } from './theme/theme';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation();
beforeEach(() => {
  jest.useFakeTimers();
  // The spy is shared by all the tests here, and the exact lists of calls below would otherwise
  // include those of earlier ones.
  announce.mockClear();
});

const show = (element: ReactElement) =>
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ThemeProvider theme="light">{element}</ThemeProvider>
    </SafeAreaInsetsContext>,
  );

test.each([
  ['an alert', <Alert key="" title="refused" description="try later" />, 'refused\ntry later'],
  ['what is said of a field', <AppInput key="" errorMessage="too short" />, 'too short'],
])('a phone reads out %s', (_, element, words) => {
  show(element);
  // Gives an announcement that waits on a timer the time to be made.
  act(() => jest.advanceTimersByTime(1000));
  // Comparing the whole list also catches a second announcement of the same words.
  expect(announce.mock.calls).toEqual([[words]]);
});

test('a phone reads out each snack, the same words again, too', () => {
  show(<SnackbarHost />);
  // The same snack twice: equal words must not be taken for something already said.
  for (const _ of ['once', 'again']) {
    // `void` drops the returned id, so that `act` gets a callback without a result.
    act(() => void showSnack({ text: 'removed', buttonLabel: 'undo', onButtonPress() {} }));
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(announce.mock.calls).toEqual([['removed\nundo'], ['removed\nundo']]);
});

// The label must stay 'pay' while the button is busy, with the busy state told separately.
test.each([true, false])('a phone calls a button by its title, busy or not', (inProgress) => {
  show(<AppButton title="pay" inProgress={inProgress} />);
  expect(screen.getByLabelText('pay')).toHaveProp(
    'accessibilityState',
    expect.objectContaining({ busy: inProgress }),
  );
});
