import { initialize, LogLevel, setCurrentScreenName } from '@microsoft/react-native-clarity';

export interface AnalyticsOptions {
  projectId: string;
  isVerbose: boolean;
}

/** Watches how the app is used; screens report themselves by name. */
export function startAnalytics({ projectId, isVerbose }: AnalyticsOptions) {
  initialize(projectId, { logLevel: isVerbose ? LogLevel.Verbose : LogLevel.Error });
}

export function reportScreen(name: string) {
  setCurrentScreenName(name);
}
