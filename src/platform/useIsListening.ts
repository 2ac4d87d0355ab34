import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { createObservable } from './createObservable';

const screenReader = createObservable(false);
const tellChange = (isOn: boolean) => {
  if (isOn !== screenReader.get()) screenReader.set(isOn);
};

function subscribe(onChange: () => void) {
  AccessibilityInfo.isScreenReaderEnabled().then(tellChange, () => {});
  const changes = AccessibilityInfo.addEventListener('screenReaderChanged', tellChange);
  const release = screenReader.subscribe(onChange);
  return () => {
    release();
    changes.remove();
  };
}

/** Whether somebody has the screen read to them: nothing goes or turns by itself then, they may be at it. */
export const useIsListening = () => useSyncExternalStore(subscribe, screenReader.get);
