import * as Sentry from '@sentry/react-native';
import { settings } from './settings';
import { APP_BUILD, APP_VERSION } from './version';

/** Where a failure happened. It leaves the device: no password, code or token belongs in it. */
export interface FailureReport {
  /** A fixed name of the screen or sheet. */
  screen: string;
  /** Which of its actions failed. */
  Msg?: string;
  /** What the action worked on. */
  data?: unknown;
  /** What the screen was opened with. */
  params?: unknown;
  /** The names that reports of banners have. */
  message?: string;
  banner?: unknown;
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

export function reportFailure(failure: unknown, { screen, ...extra }: FailureReport) {
  Sentry.captureException(failure, { tags: { screen }, extra });
}
