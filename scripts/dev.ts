import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { createPage } from '../demo-server/createPage';

/** The app, or the developers' page of the design system and the widgets. */
const [page] = process.argv.slice(2);

/** The bundler takes the page from a folder: here with the settings that a built one gets from its server. */
const PAGE_FOLDER = '.expo/page';
mkdirSync(PAGE_FOLDER, { recursive: true });
writeFileSync(`${PAGE_FOLDER}/index.html`, createPage('public/index.html'));

const port = process.env.PORT || '8080';
spawnSync('npx', ['expo', 'start', '--web', '--localhost', '--port', port], {
  stdio: 'inherit',
  env: {
    ...process.env,
    ...(page === 'gallery' && { ENTRY: './gallery/index' }),
    WITH_PLATFORM: '1',
    EXPO_PUBLIC_FOLDER: PAGE_FOLDER,
    EXPO_OFFLINE: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  },
});
