import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Since when the brand has been in view, as `performance.now()` counts. */
export const launchedAt = performance.now();

/** The system's picture of the app stays until the first screen of our own is drawn. */
export function keepLaunchScreen() {
  preventAutoHideAsync().catch(() => {});
}

export function hideLaunchScreen() {
  hideAsync().catch(() => {});
}
