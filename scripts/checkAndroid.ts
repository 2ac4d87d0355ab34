import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { build } from './build';

/** What the phone must find in the generated project; the app relies on each. */
const EXPECTED_IN_MANIFEST = {
  'the link scheme': 'android:scheme="sorvenda"',
  'the notification permission': 'android.permission.POST_NOTIFICATIONS',
  'portrait only': 'android:screenOrientation="portrait"',
  'no mirroring by the system': 'android:supportsRtl="false"',
  'no backup of stores that only this phone can open': 'android:allowBackup="false"',
};

build('android');

const { status } = spawnSync(
  'npx',
  ['expo', 'prebuild', '-p', 'android', '--no-install', '--clean'],
  {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  },
);
if (status !== 0) process.exit(status ?? 1);

const manifest = readFileSync('android/app/src/main/AndroidManifest.xml', 'utf8');
const missing = Object.entries(EXPECTED_IN_MANIFEST).flatMap(([what, text]) =>
  manifest.includes(text) ? [] : [what],
);
if (missing.length) {
  console.error(`The Android manifest lacks ${missing.join(', ')}.`);
  process.exit(1);
}
console.log('The Android bundle and project are sound.');
