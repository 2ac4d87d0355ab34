import { readFileSync } from 'node:fs';
import { readSettings, type Settings } from '../src/platform/settingNames';

const SETTINGS_OF_THIS_SERVER: Settings = {
  BASE_URL: '/api/',
  PAYMENT_SERVICE_URL: '/payment-service/api/v1/',
  HEALTH_URL: '/api/health',
};

/** The app's page, with the settings that it finds as `appSettings`. */
export function createPage(file: string, settings?: Settings) {
  const all = { ...SETTINGS_OF_THIS_SERVER, ...readSettings(process.env), ...settings };
  // A closing tag inside a value must not end the script.
  const json = JSON.stringify(all).replaceAll('<', '\\u003c');
  const page = readFileSync(file, 'utf8');
  return page.replace('<!-- settings -->', `<script>globalThis.appSettings = ${json}</script>`);
}
