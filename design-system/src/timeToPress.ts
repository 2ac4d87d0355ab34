import { AccessibilityInfo } from 'react-native';

/** What somebody has set on their phone, in milliseconds; 0 without such a wish. */
let wanted = 0;

const ask = () =>
  AccessibilityInfo.getRecommendedTimeoutMillis(0).then((time) => {
    wanted = time;
  });
ask();

/** How long a thing to press stays that goes by itself: longer for whoever needs more time to reach it. */
export function timeToPress(usual: number): number {
  // The phone answers too late for this one, but the next knows of a change.
  ask();
  return Math.max(usual, wanted);
}
