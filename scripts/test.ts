/*
 * Runs the checks, the two builds and the unit tests side by side, then the browser tests, and
 * adds everything up to one line and an exit status. Test runners report through JSON files, which
 * `count` brings to one shape; the checks and builds give just a yes or no.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import { prepareBrowser } from './browser';

interface Count {
  passed: number;
  failed: number;
}

async function run(command: string): Promise<boolean> {
  // A command ended by a signal has null for its status, which counts as failed.
  const [status] = await once(spawn(command, { shell: true, stdio: 'inherit' }), 'exit');
  return status === 0;
}

/** Runs a test runner that leaves its result in a JSON file. A run without a result has failed. */
async function count<Result>(
  command: string,
  file: string,
  read: (result: Result) => Count,
): Promise<Count> {
  // A file left by an earlier run would otherwise pass for the result of a runner that died before
  // writing its own.
  rmSync(file, { force: true });
  mkdirSync(dirname(file), { recursive: true });
  const succeeded = await run(command);
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(file, 'utf8')));
    // A runner can fail with no failed test, as when it can't start properly: 40 passed and 0
    // failed then become 40 and 1.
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

const runBrowserTests = () =>
  count<{ stats: { expected: number; flaky: number; unexpected: number } }>(
    'npx playwright test',
    'test-results/browser.json',
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );

async function test() {
  if (!(await prepareBrowser())) {
    console.error('The browser tests need Chromium: install it, or name its place in CHROMIUM.');
    process.exit(1);
  }
  // The browser tests come last and alone: they press and wait as a person does.
  const [isSound, isBuilt, unit] = await Promise.all([
    run('npm run check'),
    run('npm run build web && npm run build gallery'),
    runUnitTests(),
  ]);
  // The checks and the builds count one failure each, and nothing when they pass.
  const rest = { passed: 0, failed: Number(!isSound) + Number(!isBuilt) };
  // Without a build the browser tests are left out; the failed build is already counted in `rest`.
  const results = [rest, unit, ...(isBuilt ? [await runBrowserTests()] : [])];
  const passed = results.reduce((sum, result) => sum + result.passed, 0);
  const failed = results.reduce((sum, result) => sum + result.failed, 0);

  console.log(`\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

test();
