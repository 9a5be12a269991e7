/**
 * Runs `npm start`, `npm test` and the other commands of the README, after installing what is missing. Uses only Node,
 * since nothing else is installed yet.
 */
import { execFile, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, rmSync, statSync } from 'node:fs';
import { CHROMIUM } from './chromium.mjs';
import { readBrowserTests, readUnitTests, summarise } from './testResults.mjs';

/**
 * `test` empties this folder before each run, so results left from an earlier run are never read
 * as new ones.
 */
const RESULTS = '.data/results';

const COMMANDS = {
  start: ['node', '--import', 'tsx', 'platform/main.ts'],
  build: ['npx', 'vite', 'build'],
  phone: ['node', '--import', 'tsx', 'tools/phoneContent.ts'],
  bench: ['node', '--import', 'tsx', 'tools/bench.ts'],
};

const QUICK_CHECKS = [
  { name: 'lint', command: ['npx', 'biome', 'check', '--error-on-warnings'] },
  { name: 'types', command: ['npx', 'tsc', '--noEmit'] },
  { name: 'build', command: ['npx', 'vite', 'build', '--logLevel', 'warn'] },
];

/** Retries a failed test once. The summary lists tests that passed only then. */
const UNIT_TESTS = {
  name: 'unit tests',
  command: ['npx', 'vitest', 'run', '--retry=1', '--reporter=default', '--reporter=./tools/unitOutcomes.ts'],
  read: () => readUnitTests(`${RESULTS}/unit.json`),
};
const BROWSER_TESTS = {
  name: 'browser tests',
  command: ['npx', 'playwright', 'test', '--retries=1', '--reporter=list,json'],
  read: () => readBrowserTests(`${RESULTS}/browser.json`),
};

/**
 * The status is null if the program couldn't start or was killed by a signal, which counts as a
 * failure too.
 */
function run([program, ...args]) {
  return spawnSync(program, args, { stdio: 'inherit' }).status === 0;
}

function mustRun(command) {
  if (!run(command)) process.exit(1);
}

function modifiedAt(file) {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

function installPackages() {
  const installed = modifiedAt('node_modules/.package-lock.json');
  // A missing `node_modules` gives time 0, which is older than any lock file, so a fresh checkout
  // installs everything.
  if (installed < modifiedAt('package-lock.json'))
    mustRun(['npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function installBrowser() {
  if (CHROMIUM.executablePath) return;
  // Windows has no `getuid`, so the optional call gives undefined there and the system packages
  // are skipped.
  const isRoot = process.getuid?.() === 0;
  const hasInstalled =
    isRoot &&
    run(['apt-get', 'update', '-q']) &&
    run(['apt-get', 'install', '-qy', 'chromium', 'fonts-noto-color-emoji']);
  // Also the fallback for root when either `apt-get` command fails.
  if (!hasInstalled) mustRun(['npx', 'playwright', 'install', 'chromium']);
}

/** Prints the output only at the end, since several checks run at the same time. */
function check({ name, command: [program, ...args] }) {
  return new Promise((resolve) => {
    execFile(program, args, { maxBuffer: Infinity }, (error, output, messages) => {
      console.log(`\n== ${name}\n${output}${messages}`);
      // Resolves even on failure, so that `Promise.all` waits for the other checks. Messages stay
      // empty on success, even if there were warnings: `summarise` would list a passed check with
      // messages as flaky.
      resolve([{ name, hasPassed: !error, messages: error ? [output + messages] : [] }]);
    });
  });
}

async function runTests({ name, command: [program, ...args], read }) {
  console.log(`\n== ${name}`);
  const env = {
    ...process.env,
    UNIT_OUTCOMES: `${RESULTS}/unit.json`,
    PLAYWRIGHT_JSON_OUTPUT_NAME: `${RESULTS}/browser.json`,
  };
  const [status] = await once(spawn(program, args, { stdio: 'inherit', env }), 'close');
  const outcomes = read();
  // A failed test already explains a bad status. Otherwise an entry is added: with status 1 and
  // two passed tests, or with no result file at all, the run would look successful without it.
  if (status === 0 || outcomes.some(({ hasPassed }) => !hasPassed)) return outcomes;
  return [...outcomes, { name, hasPassed: false, messages: ['The test runner failed outside of any test.'] }];
}

async function test() {
  rmSync(RESULTS, { recursive: true, force: true });
  mkdirSync(RESULTS, { recursive: true });
  const outcomes = await Promise.all([...QUICK_CHECKS.map(check), runTests(UNIT_TESTS)]);
  // After the other checks: browser tests need the build, and are slow on a busy machine.
  outcomes.push(await runTests(BROWSER_TESTS));
  console.log(summarise(outcomes.flat()));
  // Tests that passed at the second attempt leave the code at 0. Setting it, instead of exiting
  // here, lets pending output finish.
  process.exitCode = outcomes.flat().every(({ hasPassed }) => hasPassed) ? 0 : 1;
}

// Must come first: the commands below need `tsx` and Playwright from `node_modules`.
installPackages();
const [what, ...extraArgs] = process.argv.slice(2);
if (what === 'test' || what === 'bench') installBrowser();
mustRun(['node', '--import', 'tsx', 'tools/generate.ts']);
if (what === 'test') await test();
else mustRun([...COMMANDS[what], ...extraArgs]);
