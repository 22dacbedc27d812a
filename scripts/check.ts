/*
 * Runs the project's checks and ends with one tally and an exit code. Each tool yields an outcome,
 * which `note` adds to the shared `total` and prints, with the tool's full output when it failed.
 * The static checks run side by side; the tests and builds follow one at a time.
 */
import { androidBundle, androidProject } from './android';
import { type Outcome, run } from './run';
import { buildWeb } from './webBuild';

interface Count {
  passed: number;
  failed: number;
}

const total: Count = { passed: 0, failed: 0 };

/** A check without tests of its own counts as one; one whose tests can't be counted has failed. */
const note = (name: string, { ok, output, seconds }: Outcome, counted?: Count) => {
  const count = counted ?? { passed: ok ? 1 : 0, failed: ok ? 0 : 1 };
  // A tool can fail without a countable failure, say by crashing before its summary. That gives 0
  // failed, which is raised to 1 so the whole run still fails.
  if (!ok && count.failed === 0) count.failed = 1;
  total.passed += count.passed;
  total.failed += count.failed;
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!ok) console.log(output);
};

/**
 * The tool is already running when its promise arrives here, which is why the calls in `main`
 * overlap.
 */
const check = async (name: string, outcome: Promise<Outcome>) => note(name, await outcome);

/**
 * A summary such as "Tests: 2 failed, 40 passed, 42 total" gives 40 and 2. A missing number counts
 * as 0.
 */
const numbers = (output: string, passed: RegExp, failed: RegExp): Count => ({
  passed: Number(passed.exec(output)?.[1] ?? 0),
  failed: Number(failed.exec(output)?.[1] ?? 0),
});

const unitTests = async () => {
  const outcome = await run('jest', ['--ci']);
  note('unit tests', outcome, numbers(outcome.output, /^Tests:.*?(\d+) passed/m, /^Tests:.*?(\d+) failed/m));
};

const journeys = async () => {
  const built = await buildWeb();
  note('browser build', built);
  // The journeys need the build, and its failure is already in the tally.
  if (!built.ok) return;
  const outcome = await run('playwright', ['test', '--workers=4']);
  note('browser journeys', outcome, numbers(outcome.output, /^\s*(\d+) passed/m, /^\s*(\d+) failed/m));
};

const main = async () => {
  await Promise.all([
    check('types, phone', run('tsc', ['-p', 'tsconfig.json'])),
    check('types, browser', run('tsc', ['-p', 'tsconfig.web.json'])),
    check('lint', run('eslint', ['.'])),
    check('format', run('prettier', ['--check', '.'])),
    check('pictures', run('tsx', ['scripts/art.ts', '--check'])),
  ]);
  await unitTests();
  await check('Android bundle', androidBundle());
  await check('Android project', androidProject());
  await journeys();
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed > 0 ? 1 : 0;
};

void main();
