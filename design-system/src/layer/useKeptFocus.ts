import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type Text } from 'react-native';
import { readerFocus, titleToBeginWith } from './readerFocus';
import { useKeyRoom } from './useKeyRoom';

/** What the pages or a layer over them take to keep screen readers and keys to themselves. */
export const useKeptFocus = (
  isReachable: boolean,
  title?: RefObject<Text | null>,
  label?: string,
) => ({
  ref: useKeyRoom(isReachable),
  'aria-hidden': !isReachable,
  ...useReadingPlace(isReachable, title, label),
});

/**
 * A screen reader begins with the title or the label of what has opened, and afterwards finds what was
 * pressed to open it.
 */
export function useReadingPlace(
  isReachable: boolean,
  title?: RefObject<Text | null>,
  label?: string,
) {
  const pressed = useRef<HostInstance>(null);

  useEffect(() => {
    if (!isReachable) return;
    return readerFocus.lead(() => {
      const target = pressed.current?.isConnected ? pressed.current : titleToBeginWith(title);
      if (!target && label) AccessibilityInfo.announceForAccessibility(label);
      return target;
    });
  }, [isReachable, title, label]);

  return {
    // Only a screen reader's press is a click.
    onClickCapture({ target }: { target: HostInstance }) {
      pressed.current = target;
    },
  };
}
