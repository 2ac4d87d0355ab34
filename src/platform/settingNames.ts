/** Settings of a build: read from the environment by `app.config.ts` for phones and by the demo server for browsers. */
const SETTING_NAMES = [
  'BASE_URL',
  'PAYMENT_SERVICE_URL',
  'HEALTH_URL',
  'WEBSITE_HOST',
  'TargetStore',
  'STORE_PUBLIC_KEY',
  'BUILD_NUMBER',
  'SENTRY_DSN',
  'SENTRY_ENV',
  'CLARITY_PROJECT_ID',
  'CAPTCHA_KEY',
  'GOOGLE_CLIENT_ID',
  'LINKEDIN_CLIENT_ID',
  'LINKEDIN_CLIENT_SECRET',
] as const;

export type Settings = Partial<Record<(typeof SETTING_NAMES)[number], string>>;

export const readSettings = (environment: Record<string, string | undefined>): Settings =>
  Object.fromEntries(
    SETTING_NAMES.flatMap((name) => {
      const value = environment[name];
      return value ? [[name, value]] : [];
    }),
  );
