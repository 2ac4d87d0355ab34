import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { getConfig } from 'expo/config';
import { runExpo } from '../expo';
import { readEdition } from './editions';
import { checkStoreKey } from './storeKey';

const STAMP = 'android/made-for.txt';

/** What the project is made from, beside the app's configuration and the files that it names. */
const SOURCES = [
  'package-lock.json',
  'scripts/android/app.gradle',
  'scripts/android/createCallClient.kt',
  'scripts/android/withNativeProject.ts',
];

/** Makes the Android project that the environment describes, unless it is there: a build goes on in it. */
export function makeProject() {
  const purpose = createHash('sha256').update(describeProject()).digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === purpose) return;

  runExpo(['prebuild', '-p', 'android', '--no-install', '--clean']);
  writeFileSync(STAMP, purpose);
}

function describeProject(): string {
  // The settings go into the bundle, which each build makes anew.
  const { extra, ...config } = getConfig(process.cwd()).exp;
  return JSON.stringify([config, readEdition(process.env), SOURCES], (_, value) => {
    const isFile =
      typeof value === 'string' && statSync(value, { throwIfNoEntry: false })?.isFile();
    return isFile ? readFileSync(value, 'base64') : value;
  });
}

if (import.meta.filename === process.argv[1]) {
  checkStoreKey(process.env);
  makeProject();
}
