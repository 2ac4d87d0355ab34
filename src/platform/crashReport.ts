import * as Sentry from '@sentry/react-native';

export interface CrashReportOptions {
  dsn?: string;
  environment: string;
  release: string;
  /** Tells the builds of one release apart. */
  dist: string;
}

/** Where a failure happened. It leaves the device: no password, code or token belongs in it. */
export interface FailureReport {
  /** A fixed name of the screen or sheet. */
  screen: string;
  /** Which of its actions failed. */
  Msg?: string;
  /** What the action worked on. */
  data?: unknown;
}

export function startCrashReports(options: CrashReportOptions) {
  Sentry.init({ ...options, attachScreenshot: true });
  Sentry.getCurrentScope().setExtra('platform', 'android');
}

export function reportFailure(failure: unknown, { screen, ...extras }: FailureReport) {
  Sentry.captureException(failure, { tags: { screen }, extra: extras });
}
