import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/**
 * The floors of `src/`, the topmost first: a folder imports only from floors below its own, so two on one
 * floor know nothing of each other. One that is named nowhere is a subsystem.
 */
const FLOORS = [
  ['app'],
  ['a subsystem'],
  ['discussions', 'notes'],
  ['catalogue', 'plans', 'player', 'sign-in'],
  ['account', 'cart', 'editor', 'offline', 'one-time-code', 'payment'],
  ['widgets'],
  ['core'],
  ['platform'],
  ['assets', 'texts'],
];
const SUBSYSTEMS = 1;

const floorOf = (file: string) => {
  const floor = FLOORS.findIndex((folders) => folders.includes(file.split('/')[1] ?? ''));
  return floor < 0 ? SUBSYSTEMS : floor;
};

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => `src/${file.replaceAll('\\', '/')}`)
  .filter((file) => /\.tsx?$/.test(file));

function findImports(file: string): string[] {
  const names = readFileSync(file, 'utf8').matchAll(
    /(?:from|import\(|import) ?'((?:#\/|\.)[^']+)'/g,
  );
  return [...names].map(([, name = '']) =>
    name.startsWith('#/') ? `src/${name.slice(2)}` : posix.join(posix.dirname(file), name),
  );
}

const upward = files.flatMap((file) =>
  findImports(file)
    .filter(
      (other) => other.split('/')[1] !== file.split('/')[1] && floorOf(other) <= floorOf(file),
    )
    .map((other) => `${file} imports ${other}`),
);

if (upward.length) {
  console.error(`Imports run downwards only:\n${upward.join('\n')}`);
  process.exit(1);
}
