import * as Sentry from '@sentry/react-native';
import { settings } from './settings';
import { APP_BUILD, APP_VERSION } from './version';

/** Where a failure happened. It leaves the device: no password, code or token belongs in it. */
export interface FailureReport {
  /** A fixed name of the screen or sheet, or the key of its route. */
  screen: string;
  /** Which of its actions failed. */
  Msg?: string;
  /** What the action worked on. */
  data?: unknown;
  /** What the screen was opened with. */
  params?: unknown;
  /** Of the order in question. */
  id?: number | string;
  /** The names that reports of banners have. */
  message?: string;
  banner?: unknown;
  /** Whole records, which the service lists apart from the rest. */
  contexts?: Record<string, Record<string, unknown>>;
}

let privateScreens = 0;

/** Keeps pictures of the screen out of the reports while it shows a code or a password. */
export function keepScreenPrivate(): () => void {
  privateScreens += 1;
  return () => {
    privateScreens -= 1;
  };
}

export async function initSentry(): Promise<void> {
  Sentry.init({
    dsn: settings.SENTRY_DSN,
    environment: settings.SENTRY_ENV ?? 'production',
    release: `${APP_VERSION}-android`,
    dist: `${APP_BUILD}-android`,
    // With `attachScreenshot` the native part would send them, too, and never ask whether it may.
    integrations: [Sentry.screenshotIntegration()],
    beforeScreenshot: () => privateScreens === 0,
  });
  Sentry.getCurrentScope().setExtra('platform', 'android');
}

export function reportFailure(failure: unknown, { screen, contexts, ...extra }: FailureReport) {
  Sentry.captureException(failure, { tags: { screen }, extra, contexts });
}
