/*
 * Hands the sign-in to `logDeviceCall` and gives a fixed text, without asking.
 */
import { logDeviceCall } from './deviceLog';

export async function signInWithGoogle(): Promise<string | null> {
  logDeviceCall('signIn', 'google');
  return 'sara@example.com';
}
