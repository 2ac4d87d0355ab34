import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { APP_BUILD } from '../src/platform/version';
import { readEdition } from './android/editions';
import { makeProject } from './android/makeProject';

/** The files that tell what the phone will get. */
const FILES = [
  'android/app/build.gradle',
  'android/app/src/main/AndroidManifest.xml',
  'android/app/src/main/res/values/colors.xml',
  'android/app/src/main/res/values/styles.xml',
  'android/app/src/main/res/xml/nothing_copied.xml',
  'android/app/src/main/res/values/task.xml',
  'modules/store-billing/android/build.gradle',
];

type Points = Record<string, string>;

/** What each edition's project must say; the app relies on each. */
const EVERY_EDITION: Points = {
  'the build number': `versionCode ${APP_BUILD}`,
  'the link scheme': 'android:scheme="sorvenda"',
  'no link followed twice': 'if (savedInstanceState != null || isFromHistory) intent.data = null',
  'a way back that leaves the app as it is': 'if (isTaskRoot)',
  'a way past a dead connection': 'setOkHttpClientFactory(::createCallClient)',
  'portrait only': 'android:screenOrientation="portrait"',
  'portrait on tablets': 'ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
  'no mirroring by the system': 'android:supportsRtl="false"',
  'no backup of stores that only this phone can open': 'android:allowBackup="false"',
  'no copy of them to another phone': 'android:dataExtractionRules="@xml/nothing_copied"',
  'the rules of that': '<device-transfer><exclude domain="root" path="."/>',
  'the last word on these':
    'tools:replace="android:supportsRtl,android:allowBackup,android:dataExtractionRules"',
  'no page of another app over its own':
    '<string name="task_affinity" translatable="false"></string>',
  'an icon that outlives an update, and leaves all as it was':
    '<activity-alias android:name=".MainActivity" android:targetActivity="org.sorvenda.launcher.LauncherActivity" android:exported="true">\n' +
    '      <intent-filter>\n        <action android:name="android.intent.action.MAIN"/>',
  'the page that it opens': 'class AppActivity',
  'a page that outlives larger letters': '|fontScale|',
  'no drawing over other apps': 'android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"',
  'an icon for messages': 'default_notification_icon" android:resource="@drawable/notification',
  "the brand's colour": '<color name="colorPrimary">#3064C0<',
  'a text cursor in it': '<item name="colorAccent">@color/colorPrimary<',
  'a clock that can be read on white': '<item name="android:windowLightStatusBar">true<',
  'buttons that can be seen there': '<item name="android:windowLightNavigationBar">true<',
  'the keystore of releases': 'buildTypes.release.signingConfig = signingConfigs.release',
  'no release without it': 'A release needs KEYSTORE_FILE',
  "nor without the platform's addresses": "A release needs the platform's addresses",
  'no permissions for numbers on its icon':
    'me.everything.badger.permission.BADGE_COUNT_WRITE" tools:node="remove"',
};

const WITH_STORE: Points = {
  'nobody asked about messages': 'android.permission.POST_NOTIFICATIONS" tools:node="remove"',
};

const EDITIONS: Record<string, Points> = {
  Cafebazaar: {
    'its name': "applicationId 'org.sorvenda.cafebazaar'",
    'a view of its store': '<package android:name="com.farsitel.bazaar"/>',
    'the library that its purchase needs': 'androidx.activity:activity:',
    ...WITH_STORE,
  },
  Myket: {
    'its name': "applicationId 'org.sorvenda.cafebazaar'",
    'a view of its store': '<package android:name="ir.mservices.market"/>',
    'its store for the library': "marketApplicationId: 'ir.mservices.market'",
    ...WITH_STORE,
  },
  '': {
    'its name': "applicationId 'org.sorvenda.app'",
    'a way for messages': "apply plugin: 'com.google.gms.google-services'",
  },
};

/** One after the other in the same place, as on a developer's machine. */
function findMissing(): string[] {
  rmSync('android', { recursive: true, force: true });
  const firebase = 'dist/google-services.json';
  mkdirSync('dist', { recursive: true });
  writeFileSync(firebase, '{}');
  return Object.entries(EDITIONS).flatMap(([TargetStore, points]) => {
    Object.assign(process.env, {
      TargetStore,
      GOOGLE_SERVICES_FILE: TargetStore ? '' : firebase,
    });
    makeProject();
    const { packageName } = readEdition(process.env);
    const code = `android/app/src/main/java/${packageName.replaceAll('.', '/')}`;
    const project = [...FILES, `${code}/MainActivity.kt`, `${code}/MainApplication.kt`]
      .map((file) => readFileSync(file, 'utf8'))
      .join('\n');
    return Object.entries({ ...EVERY_EDITION, ...points }).flatMap(([what, text]) =>
      project.includes(text) ? [] : `${TargetStore || 'The general edition'} lacks ${what}.`,
    );
  });
}

// The bundler works meanwhile: all editions have the same bundle.
const bundler = spawn('npx', ['tsx', 'scripts/build.ts', 'android'], { stdio: 'inherit' });
const missing = findMissing();
bundler.on('exit', (status) => {
  if (missing.length) console.error(missing.join('\n'));
  if (status !== 0 || missing.length) process.exit(1);
  console.log('The Android bundle and the projects of all editions are sound.');
});
