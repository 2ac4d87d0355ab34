import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withMainActivity,
} from 'expo/config-plugins';
import type { Store } from './editions';

/** What the Android project needs beyond Expo's own settings, in the edition of the given store. */
export const withNativeProject = (config: ExpoConfig, store?: Store): ExpoConfig =>
  withGradle(withNewLinksOnly(withBrandCursor(withManifest(config, store))));

const withManifest = (config: ExpoConfig, store?: Store) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults);
    // The screens lay themselves out right to left; a phone set to Persian would mirror them a second time.
    application.$['android:supportsRtl'] = 'false';
    // Libraries may say otherwise.
    application.$['tools:replace'] = 'android:supportsRtl,android:allowBackup';
    Object.assign(application, {
      // Else Android 16 turns the app on tablets and unfolded phones.
      property: [
        {
          $: {
            'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
            'android:value': 'true',
          },
        },
      ],
    });
    // Since Android 11 an app sees only those that it names.
    const [queries] = modResults.manifest.queries;
    if (store && queries) queries.package = [{ $: { 'android:name': store.packageName } }];
    return { ...rest, modResults };
  });

/** The text cursor and its handles. */
const withBrandCursor = (config: ExpoConfig) =>
  withAndroidStyles(config, ({ modResults, ...rest }) => ({
    ...rest,
    modResults: AndroidConfig.Styles.assignStylesValue(modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    }),
  }));

/** A page that the system makes anew begins with the link that once opened it; one that comes now follows. */
const withNewLinksOnly = (config: ExpoConfig) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const contents = modResults.contents.replace(
      'super.onCreate(null)',
      'if (savedInstanceState != null) intent.data = null\n    $&',
    );
    return { ...rest, modResults: { ...modResults, contents } };
  });

const withGradle = (config: ExpoConfig) =>
  withAppBuildGradle(config, ({ modResults, ...rest }) => {
    const addition = readFileSync(join(import.meta.dirname, 'app.gradle'), 'utf8');
    return { ...rest, modResults: { ...modResults, contents: modResults.contents + addition } };
  });
