import { spawnSync } from 'node:child_process';

/** Runs a command of Expo's; nothing is fetched from outside. Fails with the command's own output. */
export function runExpo(args: string[], env?: Record<string, string | undefined>) {
  const { status } = spawnSync('npx', ['expo', ...args], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
  if (status !== 0) process.exit(status ?? 1);
}
