import type { Settings } from './settingNames';

declare global {
  /** Written into the page by the server that sends it, so that a setting acts without a new build. */
  var appSettings: Settings | undefined;
}

export const settings: Settings = globalThis.appSettings ?? {};
