import { initialize, LogLevel, setCurrentScreenName } from '@microsoft/react-native-clarity';
import { settings } from './settings';

/** Without a project, the use of the app is not watched. */
const projectId = settings.CLARITY_PROJECT_ID;

export function initClarity() {
  if (!projectId) return;
  const isProduction = settings.SENTRY_ENV === 'production';
  initialize(projectId, { logLevel: isProduction ? LogLevel.Error : LogLevel.Verbose });
}

/** Tells which screen the user reached. */
export function setCurrentScreen(name: string | undefined) {
  if (projectId && name) setCurrentScreenName(name);
}
