/*
 * Passes the request to `logDeviceCall`; no rating dialog is asked for.
 */
import { logDeviceCall } from './deviceLog';

export async function requestReview(): Promise<void> {
  logDeviceCall('review', 'request');
}
