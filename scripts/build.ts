import { spawnSync } from 'node:child_process';

const PLATFORMS = { web: 'web', android: 'android', gallery: 'web' };
type Target = keyof typeof PLATFORMS;

/** Bundles the app; nothing is fetched from outside. Fails with the bundler's own output. */
export function build(target: Target, outputFolder = `dist/${target}`) {
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '-p', PLATFORMS[target], '--output-dir', outputFolder],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: {
        ...process.env,
        ...(target === 'gallery' && { GALLERY: '1' }),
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
