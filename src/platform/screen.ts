import { NavigationBar } from 'expo-navigation-bar';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Gives all of the screen to the app, or stands it upright above the system's own buttons. */
export function fillScreen(isFull: boolean) {
  // It turns with the phone, even while the phone's own rotation is off.
  lockAsync(isFull ? OrientationLock.ALL : OrientationLock.PORTRAIT_UP).catch(() => {});
  // While the buttons are hidden, a swipe from the edge brings them back.
  NavigationBar.setHidden(isFull);
}

/** The buttons stand on white; a phone in dark mode would draw white ones. */
export const darkenNavigationBar = () => NavigationBar.setStyle('dark');
