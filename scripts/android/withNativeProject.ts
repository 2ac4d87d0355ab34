import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';
import type { Store } from './editions';

type Application = AndroidConfig.Manifest.ManifestApplication;
type Activity = AndroidConfig.Manifest.ManifestActivity;
type IntentFilter = NonNullable<Activity['intent-filter']>[number];

/** What the Android project needs beyond Expo's own settings, in the edition of the given store. */
export const withNativeProject = (config: ExpoConfig, store?: Store): ExpoConfig =>
  withGradle(withCallClient(withAppPage(withTheme(withResources(withManifest(config, store))))));

/**
 * For each of these the system would else make the app's page anew. React follows the size of letters by itself,
 * and the others change nothing that it draws. With another density it would keep old borders and corners.
 */
const FOLLOWED_CHANGES = 'fontScale|fontWeightAdjustment|locale|layoutDirection|navigation';

const withManifest = (config: ExpoConfig, store?: Store) =>
  withAndroidManifest(config, (project) => {
    const { modResults } = project;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults);
    // The screens lay themselves out right to left; a phone set to Persian would mirror them a second time.
    application.$['android:supportsRtl'] = 'false';
    application.$['android:taskAffinity'] = '@string/task_affinity';
    Object.assign(application.$, { 'android:dataExtractionRules': '@xml/nothing_copied' });
    // Libraries may say otherwise.
    application.$['tools:replace'] =
      'android:supportsRtl,android:allowBackup,android:dataExtractionRules';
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
    if (store) {
      // Since Android 11 an app sees only those that it names.
      const [queries] = modResults.manifest.queries;
      if (queries) queries.package = [{ $: { 'android:name': store.packageName } }];
    }
    const page = AndroidConfig.Manifest.getMainActivityOrThrow(modResults);
    page.$['android:configChanges'] += `|${FOLLOWED_CHANGES}`;
    openWithLauncher(application, page);
    return project;
  });

/**
 * The icon opens a page of its own: see `LauncherActivity`. Home screens know an icon by its page's name, and drop
 * it when an update has another one. So the icon keeps the name, and the app's page gets a new one.
 */
function openWithLauncher(application: Application, page: Activity) {
  const isOfIcon = ({ category = [] }: IntentFilter) =>
    category.some(({ $ }) => $['android:name'] === 'android.intent.category.LAUNCHER');
  const filters = page['intent-filter'] ?? [];
  page['intent-filter'] = filters.filter((filter) => !isOfIcon(filter));
  page.$['android:name'] = '.AppActivity';
  const launcher = 'org.sorvenda.launcher.LauncherActivity';
  application.activity?.push({
    $: {
      'android:name': launcher,
      'android:theme': page.$['android:theme'],
      // The system hands the brand on only to a page that stands alike.
      'android:screenOrientation': page.$['android:screenOrientation'],
      'android:exported': 'true',
      'android:autoRemoveFromRecents': '@bool/icon_has_own_task',
    },
  });
  application['activity-alias'] = [
    {
      $: {
        'android:name': '.MainActivity',
        'android:targetActivity': launcher,
        'android:exported': 'true',
      },
      'intent-filter': filters.filter(isOfIcon),
    },
  ];
}

const nothing = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((area) => `<exclude domain="${area}" path="."/>`)
  .join('');
const task = (affinity: string) => `<resources>
  <string name="task_affinity" translatable="false">${affinity}</string>
  <bool name="icon_has_own_task">${!affinity}</bool>
</resources>`;

const RESOURCES = {
  // What another phone gets from this one: it would have the stores, but neither their key nor the lessons.
  'xml/nothing_copied.xml': `<data-extraction-rules>
  <cloud-backup>${nothing}</cloud-backup>
  <device-transfer>${nothing}</device-transfer>
</data-extraction-rules>`,
  // By it the icon finds the app as it was left. Up to Android 10 another app could lay its page over this one so.
  // There the icon's page has a task of its own, which ends with it.
  'values/task.xml': task(''),
  'values-v30/task.xml': task('org.sorvenda.app'),
};

const withResources = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res');
      for (const [name, content] of Object.entries(RESOURCES)) {
        mkdirSync(join(folder, dirname(name)), { recursive: true });
        writeFileSync(join(folder, name), content);
      }
      return project;
    },
  ]);

const THEME = {
  // The text cursor and its handles.
  colorAccent: '@color/colorPrimary',
  // Dark signs on white pages. Android 12 goes by these when its launch picture ends, whatever the app has set.
  'android:windowLightStatusBar': 'true',
  'android:windowLightNavigationBar': 'true',
};

const withTheme = (config: ExpoConfig) =>
  withAndroidStyles(config, (project) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, value] of Object.entries(THEME)) {
      AndroidConfig.Styles.assignStylesValue(project.modResults, {
        add: true,
        parent,
        name,
        value,
      });
    }
    return project;
  });

/** What the app's page does otherwise than in Expo's template. */
const withAppPage = (config: ExpoConfig) =>
  withMainActivity(config, (project) => {
    project.modResults.contents = project.modResults.contents
      .replace('class MainActivity', 'class AppActivity')
      // A page that the system makes anew, or opens from the recent apps, begins with the link that once
      // opened it; one that comes now follows.
      .replace(
        'super.onCreate(null)',
        `val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
    $&`,
      )
      .replace('import android.os.Build\n', 'import android.content.Intent\n$&')
      // Back leaves the app as it is. Android 12 does so only for a page that the icon has opened itself.
      .replace('if (Build.VERSION.SDK_INT <= Build.VERSION_CODES.R)', 'if (isTaskRoot)');
    return project;
  });

const CALL_CLIENT = 'createCallClient.kt';

/** How the app's calls and pictures come. */
const withCallClient = (config: ExpoConfig) =>
  withMainApplication(config, (project) => {
    const folder = join(
      project.modRequest.platformProjectRoot,
      'app/src/main/java/org/sorvenda/calls',
    );
    mkdirSync(folder, { recursive: true });
    copyFileSync(join(import.meta.dirname, CALL_CLIENT), join(folder, CALL_CLIENT));
    project.modResults.contents = project.modResults.contents
      .replace(
        '    loadReactNative(this)\n',
        '    OkHttpClientProvider.setOkHttpClientFactory(::createCallClient)\n$&',
      )
      .replace(
        'import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n',
        `$&import com.facebook.react.modules.network.OkHttpClientProvider
import org.sorvenda.calls.createCallClient
`,
      );
    return project;
  });

const withGradle = (config: ExpoConfig) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents += readFileSync(join(import.meta.dirname, 'app.gradle'), 'utf8');
    return project;
  });
