import type { RefObject } from 'react';
import { AccessibilityInfo, type HostInstance, type Text, TextInput } from 'react-native';

/** Until then what opens is on its way in, and a screen reader overlooks it. */
const STANDING_TIME = 500;

/** From then on the focus stays where it has gone. */
let restTime = 0;

/** Where a phone's screen reader is. It stops what it says whenever that changes: so first the way, then the word. */
export const readerFocus = {
  /** Asks where to go on once what opens stands, unless the returned function is called before. */
  lead(findTarget: () => HostInstance | null | undefined): () => void {
    restTime = performance.now() + 2 * STANDING_TIME;
    const timer = setTimeout(() => {
      const target = findTarget();
      if (target) AccessibilityInfo.sendAccessibilityEvent(target, 'focus');
    }, STANDING_TIME);
    return () => clearTimeout(timer);
  },

  /** Says it once the focus has come to rest, also if that is only about to move. */
  tell(text: string): () => void {
    const speak = () => {
      const timeLeft = restTime - performance.now();
      if (timeLeft > 0) timer = setTimeout(speak, timeLeft);
      else AccessibilityInfo.announceForAccessibility(text);
    };
    let timer = setTimeout(speak, STANDING_TIME);
    return () => clearTimeout(timer);
  },
};

/** None if a field has taken the focus by itself: that keeps it. */
export const titleToBeginWith = (title?: RefObject<Text | null>) =>
  TextInput.State.currentlyFocusedInput() ? null : title?.current;
