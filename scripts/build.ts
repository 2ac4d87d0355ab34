import { spawnSync } from 'node:child_process';

const TARGETS = {
  web: { platform: 'web' },
  android: { platform: 'android' },
  gallery: { platform: 'web', entry: './gallery/index' },
  emptyPage: { platform: 'web', entry: './scripts/bench/emptyPage' },
};
type Target = keyof typeof TARGETS;

/** Bundles the app; nothing is fetched from outside. Fails with the bundler's own output. */
export function build(target: Target, outputFolder = `dist/${target}`) {
  const { platform, entry }: { platform: string; entry?: string } = TARGETS[target];
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '-p', platform, '--output-dir', outputFolder],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: {
        ...process.env,
        ...(entry && { ENTRY: entry }),
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        CI: '1',
      },
    },
  );
  if (status !== 0) process.exit(status ?? 1);
}

if (import.meta.filename === process.argv[1]) {
  const [target = 'web', outputFolder] = process.argv.slice(2);
  build(target as Target, outputFolder);
}
