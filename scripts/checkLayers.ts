import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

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

const findFile = (name: string) =>
  [`${name}.ts`, `${name}.tsx`, name].find((file) => /\.\w+$/.test(file) && existsSync(file));

/** The files of `src/`, each with those that it imports. */
const imports = new Map(
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => `src/${file.replaceAll('\\', '/')}`)
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => {
      const names = readFileSync(file, 'utf8').matchAll(
        /(?:from|import\(|import) ?'((?:#\/|\.)[^']+)'/g,
      );
      const imported = [...names].flatMap(([, name = '']) => {
        const path = name.startsWith('#/') ? `src/${name.slice(2)}` : join(dirname(file), name);
        return findFile(path.replaceAll('\\', '/')) ?? [];
      });
      return [file, imported];
    }),
);

const upward = [...imports].flatMap(([file, imported]) =>
  imported
    .filter(
      (other) => other.split('/')[1] !== file.split('/')[1] && floorOf(other) <= floorOf(file),
    )
    .map((other) => `${file} imports ${other}`),
);

/** Each round takes away the files that import none of the rest, or that none of it imports: circles stay. */
function findCircles(): string[] {
  const rest = new Map(imports);
  for (let size = Infinity; rest.size < size; ) {
    size = rest.size;
    const imported = new Set([...rest.values()].flat());
    for (const [file, its] of rest) {
      if (!imported.has(file) || !its.some((other) => rest.has(other))) rest.delete(file);
    }
  }
  return [...rest.keys()];
}
const circles = findCircles();

if (upward.length) console.error(`Imports run downwards only:\n${upward.join('\n')}`);
if (circles.length) console.error(`Among these, files import each other:\n${circles.join('\n')}`);
if (upward.length || circles.length) process.exit(1);
