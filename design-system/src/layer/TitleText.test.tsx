/*
 * Checks when a page's title draws a screen reader to it, by counting the spied calls of
 * `sendAccessibilityEvent`. A fake navigation object plays the page's screen: `isFocused` holds
 * the state, and the kept listeners make the hook read it again. Timers are faked because the
 * focus is sent only after 500 ms.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, type HostInstance, TextInput } from 'react-native';
import { ThemeProvider } from '../theme/theme';
import { LayerTitle } from './LayerTitle';
import { openLayers } from './openLayers';
import { TitleText } from './TitleText';

const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();

const listeners: Record<string, () => void> = {};
let isFocused = true;
const navigation = {
  isFocused: () => isFocused,
  addListener(name: string, listener: () => void) {
    listeners[name] = listener;
    return () => {};
  },
} as unknown as NavigationProp<ParamListBase>;

const page = (title: string, layerTitle = {}) => (
  <ThemeProvider theme="light">
    <NavigationContext value={navigation}>
      <LayerTitle value={layerTitle}>
        <TitleText>{title}</TitleText>
      </LayerTitle>
    </NavigationContext>
  </ThemeProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
  focus.mockClear();
});

test('a screen reader begins a page with its title, once it is there, and only when the page is new', () => {
  const { rerender } = render(page(''));
  act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();

  rerender(page('سفارش‌ها'));
  act(() => jest.runAllTimers());
  expect(focus).toHaveBeenCalledTimes(1);

  // Coming back makes the title reachable a second time, but it has had its turn, so the count
  // stays at 1.
  for (const [name, value] of [
    ['blur', false],
    ['focus', true],
  ] as const) {
    // The state has to change before the listener runs, since the listener is given no value.
    isFocused = value;
    act(() => listeners[name]?.());
  }
  act(() => jest.runAllTimers());
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a field that has taken the focus keeps it', () => {
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  // Once is enough: the field is looked up a single time, when the delay is over.
  field.mockReturnValueOnce({} as HostInstance);
  render(page('کد تأیید'));
  act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();
});

test('a page below a sheet begins once that has gone', () => {
  const close = openLayers.add('sheet');
  render(page('سفارش‌ها'));
  act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();

  act(close);
  act(() => jest.runAllTimers());
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a layer sees to its own title', () => {
  // The ref alone marks the title as a layer's, even while it holds null.
  render(page('سفارش‌ها', { ref: { current: null } }));
  act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();
});
