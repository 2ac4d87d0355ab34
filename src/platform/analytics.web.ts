import type { AnalyticsOptions } from './analytics';
import { logDeviceCall } from './deviceLog';

export function startAnalytics(options: AnalyticsOptions) {
  logDeviceCall('analytics', 'start', options);
}

export function reportScreen(name: string) {
  logDeviceCall('analytics', 'screen', name);
}
