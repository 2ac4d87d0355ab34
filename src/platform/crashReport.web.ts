/*
 * Writes the start and the reported failures to the device log instead of sending them.
 */
import type { FailureReport } from './crashReport';
import { logDeviceCall } from './deviceLog';

/** No pictures are taken here. */
export const keepScreenPrivate = () => () => {};

export async function initSentry(): Promise<void> {
  logDeviceCall('crashReport', 'init');
}

export function reportFailure(failure: unknown, report: FailureReport) {
  // Anything can be thrown, so what is no Error is logged as text.
  const error = failure instanceof Error ? failure.message : String(failure);
  logDeviceCall('crashReport', 'report', { ...report, error });
}
