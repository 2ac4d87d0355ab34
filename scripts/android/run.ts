import { spawnSync } from 'node:child_process';
import { readEdition } from './editions';
import { makeProject } from './makeProject';
import { checkStoreKey } from './storeKey';

checkStoreKey(process.env);
makeProject();

// Without the name, the phone asks which of the installed editions is meant.
const { packageName } = readEdition(process.env);
const { status } = spawnSync(
  'npx',
  ['expo', 'run:android', '--app-id', packageName, ...process.argv.slice(2)],
  { stdio: 'inherit', env: { ...process.env, EXPO_NO_TYPESCRIPT_SETUP: '1' } },
);
process.exitCode = status ?? 1;
