/*
 * Takes the build number from the settings, else from `APP_BUILD`.
 */
import { settings } from './settings';
import { APP_BUILD } from './version';

export const installedBuild = Number(settings.BUILD_NUMBER ?? APP_BUILD);
