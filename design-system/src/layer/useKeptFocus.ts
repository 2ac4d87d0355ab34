import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance, type Text } from 'react-native';
import { useKeyRoom } from './useKeyRoom';

/** Until then a sheet is on its way in, and a screen reader overlooks it. */
export const STANDING_TIME = 500;

/**
 * What the pages or a layer over them take to keep screen readers and keys to themselves. A screen reader
 * begins with the title or the label of what has opened, and afterwards finds what was pressed to open it.
 */
export function useKeptFocus(isReachable: boolean, title?: RefObject<Text | null>, label?: string) {
  const pressed = useRef<HostInstance>(null);

  useEffect(() => {
    if (!isReachable) return;
    const timer = setTimeout(() => {
      const target = pressed.current?.isConnected ? pressed.current : title?.current;
      if (target) AccessibilityInfo.sendAccessibilityEvent(target, 'focus');
      else if (label) AccessibilityInfo.announceForAccessibility(label);
    }, STANDING_TIME);
    return () => clearTimeout(timer);
  }, [isReachable, title, label]);

  return {
    ref: useKeyRoom(isReachable),
    'aria-hidden': !isReachable,
    // Only a screen reader's press is a click.
    onClickCapture({ target }: { target: HostInstance }) {
      pressed.current = target;
    },
  };
}
