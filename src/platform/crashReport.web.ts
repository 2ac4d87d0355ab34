import type { CrashReportOptions, FailureReport } from './crashReport';
import { logDeviceCall } from './deviceLog';

export function startCrashReports({ environment, release, dist }: CrashReportOptions) {
  logDeviceCall('crashReport', 'start', { environment, release, dist });
}

export function reportFailure(failure: unknown, report: FailureReport) {
  const message = failure instanceof Error ? failure.message : String(failure);
  logDeviceCall('crashReport', 'report', { ...report, message });
}
