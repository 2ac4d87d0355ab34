/*
 * Takes the settings from the app's Expo config, or an empty record where it has none.
 */
import Constants from 'expo-constants';
import type { Settings } from './settingNames';

export const settings: Settings = Constants.expoConfig?.extra?.settings ?? {};
