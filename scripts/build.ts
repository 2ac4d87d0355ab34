import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { compress } from 'wawoff2';
import { runExpo } from './expo';

/** What can be built, with what takes the app's place in a developers' page. */
const ENTRIES = {
  web: undefined,
  android: undefined,
  gallery: './gallery/index',
  emptyPage: './scripts/bench/emptyPage',
};
type Target = keyof typeof ENTRIES;

/** Bundles the app, or a developers' page. */
export async function build(target: Target, outputFolder = `dist/${target}`) {
  const platform = target === 'android' ? 'android' : 'web';
  runExpo(['export', '-p', platform, '--output-dir', outputFolder], { ENTRY: ENTRIES[target] });
  if (platform === 'android') return;
  // The developers' pages have no Home to wait for.
  if (target === 'web') {
    nameSharedScript(`${outputFolder}/index.html`);
    splitStartScript(outputFolder);
    listScreenScripts(outputFolder);
  }
  compressScripts(`${outputFolder}/_expo/static/js/web`);
  await compressFonts(`${outputFolder}/assets`);
}

/** Once here, and not for each request. */
function compressScripts(folder: string) {
  for (const name of readdirSync(folder).filter((one) => one.endsWith('.js'))) {
    writeFileSync(`${folder}/${name}.gz`, gzipSync(readFileSync(`${folder}/${name}`)));
  }
}

/** A browser knows a font by what is in it: in WOFF2 it keeps the name by which the app asks for it. */
async function compressFonts(folder: string) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  for (const file of files.filter((one) => one.endsWith('.ttf'))) {
    const font = await compress(readFileSync(`${folder}/${file}`));
    writeFileSync(`${folder}/${file}`, font);
  }
}

/** The browser fetches what screens share once Home stands; `src/platform/sharedScript` runs it. */
function nameSharedScript(page: string) {
  const html = readFileSync(page, 'utf8').replace(
    /<script src="([^"]*__common[^"]*)" defer>\s*<\/script>/,
    '<link id="shared-script" rel="prefetch" as="script" href="$1">',
  );
  writeFileSync(page, html);
}

/** How many scripts the browser reads side by side. */
const START_SCRIPTS = 4;

/**
 * Most of what Home stands on runs at once. The browser would compile it piece by piece while the page
 * waits; the mark on the first line lets it do so ahead, each script on a thread of its own.
 */
function splitStartScript(outputFolder: string) {
  const page = `${outputFolder}/index.html`;
  const html = readFileSync(page, 'utf8');
  const [tag, address] =
    html.match(/<script src="([^"]*\/index-[^"]*)\.js" defer>\s*<\/script>/) ?? [];
  if (!tag) throw new Error('The page names no start script');

  const script = readFileSync(`${outputFolder}${address}.js`, 'utf8');
  const parts = Array.from({ length: START_SCRIPTS }, () => '//# allFunctionsCalledOnLoad\n');
  let length = 0;
  for (const module of script.split(/^(?=__d\()/m)) {
    parts[Math.floor((length / script.length) * START_SCRIPTS)] += module;
    length += module.length;
  }
  const tags = parts.map((part, index) => {
    const name = `${address}-${index + 1}of${START_SCRIPTS}.js`;
    writeFileSync(`${outputFolder}${name}`, part);
    return `<script src="${name}" defer></script>`;
  });
  rmSync(`${outputFolder}${address}.js`);
  writeFileSync(page, html.replace(tag, tags.join('')));
}

/** For `src/platform/screensAhead`: what the page itself doesn't name belongs to some other screen. */
function listScreenScripts(outputFolder: string) {
  const folder = '/_expo/static/js/web';
  const page = readFileSync(`${outputFolder}/index.html`, 'utf8');
  const scripts = readdirSync(`${outputFolder}${folder}`).filter((name) => !page.includes(name));
  const addresses = scripts.map((name) => `${folder}/${name}`);
  writeFileSync(`${outputFolder}/assets/screens.json`, JSON.stringify(addresses));
}

if (import.meta.filename === process.argv[1]) {
  const [target = 'web', outputFolder] = process.argv.slice(2);
  if (!(target in ENTRIES)) throw new Error(`There is no "${target}" to build`);
  build(target as Target, outputFolder);
}
