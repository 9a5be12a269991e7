/**
 * `npm start`, `npm test` and the other commands of the README: brings the machine to where one can run, then runs it.
 * Uses nothing but Node, since it is what installs the rest.
 */
import { execFile, spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { CHROMIUM } from './chromium.mjs';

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

/** The runners of the tests leave their counts in files. */
const UNIT_TESTS = {
  name: 'unit tests',
  command: [
    'npx',
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${RESULTS}/unit.json`,
  ],
  results: `${RESULTS}/unit.json`,
  count: ({ numPassedTests, numFailedTests }) => [numPassedTests, numFailedTests],
};
const BROWSER_TESTS = {
  name: 'browser tests',
  command: ['npx', 'playwright', 'test', '--reporter=list,json'],
  results: `${RESULTS}/browser.json`,
  count: ({ stats: { expected, flaky, unexpected } }) => [expected + flaky, unexpected],
};

function run([program, ...args]) {
  return spawnSync(program, args, { stdio: 'inherit' }).status === 0;
}

function mustRun(command) {
  if (!run(command)) process.exit(1);
}

function changedAt(file) {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

function installPackages() {
  const installed = changedAt('node_modules/.package-lock.json');
  if (installed < changedAt('package-lock.json'))
    mustRun(['npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function installBrowser() {
  if (CHROMIUM.executablePath) return;
  const isRoot = process.getuid?.() === 0;
  const hasInstalled =
    isRoot &&
    run(['apt-get', 'update', '-q']) &&
    run(['apt-get', 'install', '-qy', 'chromium', 'fonts-noto-color-emoji']);
  if (!hasInstalled) mustRun(['npx', 'playwright', 'install', 'chromium']);
}

/** Answers how many have passed and failed, as `runTests` does. What it has to say comes in one piece. */
function check({ name, command: [program, ...args] }) {
  return new Promise((resolve) => {
    execFile(program, args, { maxBuffer: Infinity }, (error, output, complaints) => {
      console.log(`\n== ${name}\n${output}${complaints}`);
      resolve(error ? [0, 1] : [1, 0]);
    });
  });
}

async function runTests({ name, command: [program, ...args], results, count }) {
  console.log(`\n== ${name}`);
  const env = { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: BROWSER_TESTS.results };
  const [status] = await once(spawn(program, args, { stdio: 'inherit', env }), 'close');
  // A runner that was stopped leaves no counts.
  const [passed, failed] = existsSync(results) ? count(JSON.parse(readFileSync(results, 'utf8'))) : [0, 1];
  return [passed, status === 0 ? failed : Math.max(failed, 1)];
}

async function test() {
  rmSync(RESULTS, { recursive: true, force: true });
  mkdirSync(RESULTS, { recursive: true });
  const counts = await Promise.all([...QUICK_CHECKS.map(check), runTests(UNIT_TESTS)]);
  // These run what was built, and want the whole machine.
  counts.push(await runTests(BROWSER_TESTS));
  const sum = (place) => counts.reduce((total, count) => total + count[place], 0);
  console.log(`\n${sum(0)} passed, ${sum(1)} failed`);
  process.exitCode = sum(1) > 0 ? 1 : 0;
}

installPackages();
const [what, ...wishes] = process.argv.slice(2);
if (what === 'test' || what === 'bench') installBrowser();
mustRun(['node', '--import', 'tsx', 'tools/generate.ts']);
if (what === 'test') await test();
else mustRun([...COMMANDS[what], ...wishes]);
