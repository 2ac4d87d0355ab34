import { spawnSync } from 'node:child_process';

/** Serves the developers' page of the design system and the widgets; changes show at once. */
spawnSync('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    ENTRY: './gallery/index',
    EXPO_OFFLINE: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  },
});
