import { addNotificationReceivedListener, requestPermissionsAsync } from 'expo-notifications';

/** Asks whether the app may notify. Nobody waits for the answer. */
export function requestUserPermission() {
  requestPermissionsAsync().catch(() => {});
}

/** A push message that arrives while the app is open is neither shown nor kept. */
export function ignoreForegroundMessages() {
  const subscription = addNotificationReceivedListener(() => {});
  return () => subscription.remove();
}
