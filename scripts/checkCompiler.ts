/*
 * Runs the React Compiler over the TypeScript files of three folders, throws its output away, and
 * ends with status 1 when the compiler reports functions that it left alone. Each file is known by
 * a hash; a hash found in the stored list spares the file the compile. Files without findings go
 * into a new list, which is written before the findings are printed.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { transformSync } from '@babel/core';
import compiler, { type LoggerEvent, type SourceLocation } from 'babel-plugin-react-compiler';
import { version } from 'babel-plugin-react-compiler/package.json';

/**
 * A function that the React Compiler can't follow is left as it stands, and a build says nothing of it:
 * whatever it hands on is then new at each drawing.
 */
function findSkipped(file: string, code: string): string[] {
  const skipped = new Set<string>();
  const add = (reason: string, place: SourceLocation | null) => {
    const line = typeof place === 'symbol' ? undefined : place?.start.line;
    skipped.add(`${file}:${line ?? 1} ${reason}`);
  };
  const logEvent = (_: string | null, event: LoggerEvent) => {
    if (event.kind === 'CompileError') add(event.detail.reason, event.detail.primaryLocation());
    if (event.kind === 'CompileSkip') add(event.reason, event.loc);
    if (event.kind === 'PipelineError') add(event.data, event.fnLoc);
  };
  transformSync(code, {
    filename: file,
    configFile: false,
    code: false,
    parserOpts: { plugins: ['typescript', 'jsx'] },
    plugins: [[compiler, { noEmit: true, logger: { logEvent } }]],
  });
  return [...skipped];
}

/** What compiled as a whole, so that only changed files cost time. */
const MEMORY = 'node_modules/.cache/checkCompiler.json';
const known = new Set<string>(existsSync(MEMORY) ? JSON.parse(readFileSync(MEMORY, 'utf8')) : []);
const sound: string[] = [];

const files = ['src', 'design-system', 'gallery'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => `${folder}/${file}`)
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file)),
);
const skipped = files.flatMap((file) => {
  const code = readFileSync(file, 'utf8');
  // The compiler's version is part of the hash, so a new version makes the whole list stale and
  // all files are compiled again.
  const hash = createHash('sha1').update(version).update(code).digest('base64');
  const found = known.has(hash) ? [] : findSkipped(file, code);
  if (!found.length) sound.push(hash);
  return found;
});
// Written before the exit below, so a failed run still remembers its good files. Files with
// findings stay out and are reported again next time.
mkdirSync('node_modules/.cache', { recursive: true });
writeFileSync(MEMORY, JSON.stringify(sound));

if (skipped.length) {
  console.error(`The React Compiler skips these functions:\n${skipped.join('\n')}`);
  process.exit(1);
}
