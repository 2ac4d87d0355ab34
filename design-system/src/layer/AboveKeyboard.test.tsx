/*
 * Checks how much bottom padding a page gets when keyboard events are sent by hand through React
 * Native's device emitter. The height is kept by `Keyboard`, outside the component, so it outlasts
 * an unmount.
 */
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';
import { forgetKeyboard } from './useKeyboardHeight';

const open = (endCoordinates: { height: number; screenY: number }) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));

const renderPage = () =>
  render(
    <AboveKeyboard>
      <Text>page</Text>
    </AboveKeyboard>,
  );

// The room follows `height` alone and never `screenY`: 180 at 620 gives 180, and -24 is raised to
// 0.
test.each([
  ['the whole screen', { height: 300, screenY: 500 }, 300],
  ['the upper half, which it leaves free', { height: 0, screenY: 400 }, 0],
  ['the lower half, which begins far down the screen', { height: 180, screenY: 620 }, 180],
  ['a screen over which it floats', { height: -24, screenY: 776 }, 0],
])('a page in %s ends above the keyboard', (_, keyboard, room) => {
  renderPage();
  open(keyboard);
  expect(screen.toJSON()).toHaveProperty('props.style.paddingBottom', room);
});

test('a page that is made anew keeps no room for the keyboard of the last one', () => {
  renderPage();
  open({ height: 300, screenY: 500 });
  screen.unmount();
  renderPage();
  // Without this the new page would still read the 300 that the first one left behind.
  act(forgetKeyboard);
  expect(screen.toJSON()).toHaveProperty('props.style.paddingBottom', 0);
});
