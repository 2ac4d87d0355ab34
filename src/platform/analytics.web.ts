/*
 * Writes analytics calls to the device log instead of sending them; without a project id, nothing
 * is written.
 */
import { logDeviceCall } from './deviceLog';
import { settings } from './settings';

const projectId = settings.CLARITY_PROJECT_ID;

export function initClarity() {
  if (projectId) logDeviceCall('analytics', 'init', projectId);
}

export function setCurrentScreen(name: string | undefined) {
  if (projectId && name) logDeviceCall('analytics', 'screen', name);
}
