import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'android/made-for.txt';

/** What the project is made from, beside the environment. */
const SOURCES = [
  'app.config.ts',
  'package-lock.json',
  'scripts/android/app.gradle',
  'scripts/android/editions.ts',
  'scripts/android/withNativeProject.ts',
  'src/platform/version.ts',
];

/** Makes the Android project that the environment describes, unless it is there: a build goes on in it. */
export function makeProject(env: NodeJS.ProcessEnv = process.env) {
  const { TargetStore, GOOGLE_SERVICES_FILE } = env;
  const sources = SOURCES.map((file) => readFileSync(file, 'utf8'));
  const purpose = createHash('sha256')
    .update([TargetStore, GOOGLE_SERVICES_FILE, ...sources].join('\n'))
    .digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === purpose) return;

  const { status } = spawnSync(
    'npx',
    ['expo', 'prebuild', '-p', 'android', '--no-install', '--clean'],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    },
  );
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(STAMP, purpose);
}

if (import.meta.filename === process.argv[1]) makeProject();
