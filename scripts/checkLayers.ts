import { readdirSync, readFileSync } from 'node:fs';

/** The folders of `src/`, the topmost first. One that is named nowhere is a subsystem. */
const LAYERS = [
  ['app'],
  ['a subsystem'],
  ['cart', 'offline', 'account', 'one-time-code', 'editor'],
  ['widgets'],
  ['core'],
  ['platform', 'texts', 'assets'],
];
const SUBSYSTEMS = 1;

const layerOf = (folder: string) => {
  const layer = LAYERS.findIndex((folders) => folders.includes(folder));
  return layer < 0 ? SUBSYSTEMS : layer;
};

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.tsx?$/.test(file));
const wrong = files.flatMap((file) => {
  const layer = layerOf(file.split('/')[0] ?? '');
  return [
    ...readFileSync(`src/${file}`, 'utf8').matchAll(
      /(?:from|import\(|import) ?'(#\/([^/']+)[^']*)'/g,
    ),
  ]
    .filter(([, , folder = '']) => layerOf(folder) < layer)
    .map(([, name]) => `src/${file} imports ${name}`);
});

if (wrong.length) {
  console.error(`Imports run downwards only (scripts/checkLayers.ts):\n${wrong.join('\n')}`);
  process.exit(1);
}
