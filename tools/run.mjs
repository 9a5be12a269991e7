/**
 * `npm start`, `npm test` and the other commands of the README: brings the machine to where one can run, then runs it.
 * Uses nothing but Node, since it is what installs the rest.
 */
import { execFile, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { CHROMIUM } from './chromium.mjs';

const RESULTS = '.data/results';

const COMMANDS = {
  start: ['node', '--import', 'tsx', 'platform/main.ts'],
  build: ['npx', 'vite', 'build'],
  phone: ['node', '--import', 'tsx', 'tools/phoneContent.ts'],
  bench: ['node', '--import', 'tsx', 'tools/bench.ts'],
};

/** What `npm test` checks besides running tests; these don't disturb each other. */
const QUICK_CHECKS = [
  { name: 'lint', command: ['npx', 'biome', 'check', '--error-on-warnings'] },
  { name: 'types', command: ['npx', 'tsc', '--noEmit'] },
  { name: 'build', command: ['npx', 'vite', 'build', '--logLevel', 'warn'] },
];

/** The runners of the tests leave their counts in files. Each of them wants the whole machine. */
const TESTS = [
  {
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
  },
  {
    name: 'browser tests',
    command: ['npx', 'playwright', 'test', '--reporter=list,json'],
    results: `${RESULTS}/browser.json`,
    count: ({ stats: { expected, flaky, unexpected } }) => [expected + flaky, unexpected],
  },
];

function run([program, ...args]) {
  const env = { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: `${RESULTS}/browser.json` };
  return spawnSync(program, args, { stdio: 'inherit', env }).status === 0;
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

/** Runs beside other checks; what it has to say comes in one piece. */
function check({ name, command: [program, ...args] }) {
  return new Promise((resolve) => {
    execFile(program, args, { maxBuffer: Infinity }, (error, output, complaints) => {
      console.log(`\n== ${name}\n${output}${complaints}`);
      resolve(!error);
    });
  });
}

async function test() {
  rmSync(RESULTS, { recursive: true, force: true });
  mkdirSync(RESULTS, { recursive: true });
  const quick = await Promise.all(QUICK_CHECKS.map(check));
  let passed = quick.filter(Boolean).length;
  let failed = quick.length - passed;
  for (const { name, command, results, count } of TESTS) {
    console.log(`\n== ${name}`);
    const isGreen = run(command);
    // A runner that was stopped leaves no counts.
    const [more, less] = existsSync(results) ? count(JSON.parse(readFileSync(results, 'utf8'))) : [0, 1];
    passed += more;
    failed += Math.max(less, isGreen ? 0 : 1);
  }
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

installPackages();
const [what, ...wishes] = process.argv.slice(2);
if (what === 'test' || what === 'bench') installBrowser();
mustRun(['node', '--import', 'tsx', 'tools/generate.ts']);
if (what === 'test') await test();
else mustRun([...COMMANDS[what], ...wishes]);
