import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { APP_VERSION } from '../../src/platform/version';

const STAMP = 'android/made-for.txt';

/** Makes the Android project that the environment describes, unless it is there: a build goes on in it. */
export function makeProject(env: NodeJS.ProcessEnv = process.env) {
  const { TargetStore, GOOGLE_SERVICES_FILE } = env;
  const purpose = [APP_VERSION, TargetStore, GOOGLE_SERVICES_FILE].join('\n');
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
