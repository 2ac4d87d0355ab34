import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { prepareBrowser } from './browser';
import { build } from './build';

interface Count {
  passed: number;
  failed: number;
}

const run = (command: string) => spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;

/** Runs a test runner that leaves its result in a JSON file. A run without a result has failed. */
function count<Result>(command: string, file: string, read: (result: Result) => Count): Count {
  rmSync(file, { force: true });
  mkdirSync(dirname(file), { recursive: true });
  const succeeded = run(command);
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    return { passed, failed: succeeded ? failed : Math.max(failed, 1) };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

const runUnitTests = () =>
  count<{ numPassedTests: number; numFailedTests: number }>(
    'npx jest --json --outputFile=test-results/unit.json',
    'test-results/unit.json',
    (result) => ({ passed: result.numPassedTests, failed: result.numFailedTests }),
  );

function runBrowserTests() {
  build('web');
  build('gallery');
  return count<{ stats: { expected: number; flaky: number; unexpected: number } }>(
    'npx playwright test',
    'test-results/browser.json',
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );
}

async function test() {
  if (!(await prepareBrowser())) {
    console.error('The browser tests need Chromium: install it, or name its place in CHROMIUM.');
    process.exit(1);
  }
  const check = { passed: 0, failed: run('npm run check') ? 0 : 1 };
  const results = [check, runUnitTests(), runBrowserTests()];
  const passed = results.reduce((sum, result) => sum + result.passed, 0);
  const failed = results.reduce((sum, result) => sum + result.failed, 0);

  console.log(`\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

test();
