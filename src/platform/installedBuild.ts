import { nativeBuildVersion } from 'expo-application';

/** The build number of the installed app, as the phone knows it. */
export const installedBuild = Number.parseInt(nativeBuildVersion ?? '', 10);
