/** Measures the app beside an empty page that the same tools built in the same run, so that the machine doesn't matter. */
import { launchBrowser } from '../e2e/browser';
import { buildApp, buildEmptyPage, type Builds } from './bench/builds';
import { firstScreen, SLOWER } from './bench/firstScreen';
import { longList } from './bench/longList';
import { savingCost } from './bench/savingCost';
import { startUpWork } from './bench/startUpWork';

/**
 * An odd number gives the median a true middle value: with nine rounds, the fifth smallest.
 */
const ROUNDS = 9;

/**
 * Sorts a copy, so the caller's list keeps its order, and compares as numbers, since the default
 * sort would put 10 before 9. An empty list gives 0.
 */
const median = (values: number[]) => [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

const compare = async (
  name: string,
  unit: string,
  measure: (build: Builds) => Promise<number> | number,
  builds: Builds[],
) => {
  // One list of values for each build, in the order of `builds`.
  const values: number[][] = builds.map(() => []);
  // By turns, so that a busy moment of the machine meets both.
  for (let round = 0; round < ROUNDS; round++) {
    // Each measurement is awaited before the next starts, so the two builds never compete for the
    // processor.
    for (const [at, build] of builds.entries()) values[at]?.push(await measure(build));
  }
  // Relies on the app coming first in `builds` and the empty page second. Medians of 1200 and 400
  // are printed as 3.00 times.
  const [app = 0, empty = 1] = values.map(median);
  console.log(
    `${name}: ${app.toFixed(0)} ${unit}, empty page ${empty.toFixed(0)} ${unit}, ${(app / empty).toFixed(2)} times`,
  );
};

const main = async () => {
  const app = await buildApp();
  const empty = await buildEmptyPage();
  const browser = await launchBrowser();
  const builds = [app, empty];
  await compare(
    `First usable screen, processor ${SLOWER} times slower`,
    'ms',
    ({ web }) => firstScreen(browser, web),
    builds,
  );
  await compare('Android bundle', 'KB', ({ bytecodeSize }) => bytecodeSize / 1024, builds);
  await compare('Start-up work of the Android bundle', 'ms', ({ script }) => startUpWork(script), builds);
  const { one, all, size } = await savingCost();
  const megabytes = (size / 1024 / 1024).toFixed(1);
  console.log(
    `Saving one changed path of a full store (${megabytes} MB): ${one.toFixed(1)} ms; every path: ${all.toFixed(0)} ms`,
  );
  const { slow, fewest, most, moved, drawn } = await longList(browser, app.web);
  console.log(
    `A list of a thousand cards, processor ${SLOWER} times slower: ${slow.toFixed(1)} % of frames over 50 ms, ` +
      `${fewest} to ${most} cards held, ${moved} px off after a visit to a card, ${drawn} drawn when one is saved`,
  );
  // Browser and folder are given up last: the comparisons above serve and read the empty page's
  // build from that folder.
  await browser.close();
  empty.remove();
};

// Exits outright, so a handle that is still open can't keep the process alive.
void main().then(() => process.exit());
