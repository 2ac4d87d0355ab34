import { useSyncExternalStore } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';

function subscribe(onChange: () => void) {
  const shown = Keyboard.addListener('keyboardDidShow', onChange);
  const hidden = Keyboard.addListener('keyboardDidHide', onChange);
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/**
 * How far the keyboard, which the system draws over the app, reaches above the window's bottom bar. Its place
 * on the screen would not tell: the window may fill only a part of that.
 */
export const useKeyboardHeight = () =>
  // A keyboard that floats covers less than the bar.
  useSyncExternalStore(subscribe, () => Math.max(0, Keyboard.metrics()?.height ?? 0));

/** Android ends a page together with its keyboard, and React Native is never told that this has gone. */
export function forgetKeyboard() {
  const endCoordinates = { screenX: 0, screenY: 0, width: 0, height: 0 };
  DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates, duration: 0, easing: 'keyboard' });
}
