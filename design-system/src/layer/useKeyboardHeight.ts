import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

function subscribe(onChange: () => void) {
  const shown = Keyboard.addListener('keyboardDidShow', onChange);
  const hidden = Keyboard.addListener('keyboardDidHide', onChange);
  return () => {
    shown.remove();
    hidden.remove();
  };
}

/** How far the keyboard, which the system draws over the app, reaches above the bottom bar. */
export const useKeyboardHeight = () =>
  useSyncExternalStore(subscribe, () => Keyboard.metrics()?.height ?? 0);
