/**
 * `npm start`, `npm test` and the other commands of the README: brings the machine to where one can run, then runs it.
 * Uses nothing but Node, since it is what installs the rest.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { CHROMIUM } from './chromium.mjs';

const RESULTS = '.data/results';

const COMMANDS = {
  start: ['node', '--import', 'tsx', 'platform/main.ts'],
  build: ['npx', 'vite', 'build'],
  phone: ['node', '--import', 'tsx', 'tools/phoneContent.ts'],
  bench: ['node', '--import', 'tsx', 'tools/bench.ts'],
};

/** Every check of `npm test` in order; the two runners leave their counts in files. */
const CHECKS = [
  { name: 'lint', command: ['npx', 'biome', 'check', '--error-on-warnings'] },
  { name: 'types', command: ['npx', 'tsc', '--noEmit'] },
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
    count: () => {
      const { numPassedTests, numFailedTests } = readResults('unit');
      return [numPassedTests, numFailedTests];
    },
  },
  { name: 'build', command: ['npx', 'vite', 'build', '--logLevel', 'warn'] },
  {
    name: 'browser tests',
    command: ['npx', 'playwright', 'test', '--reporter=list,json'],
    count: () => {
      const { expected, flaky, unexpected } = readResults('browser').stats;
      return [expected + flaky, unexpected];
    },
  },
];

function readResults(name) {
  return JSON.parse(readFileSync(`${RESULTS}/${name}.json`, 'utf8'));
}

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

function test() {
  rmSync(RESULTS, { recursive: true, force: true });
  mkdirSync(RESULTS, { recursive: true });
  let passed = 0;
  let failed = 0;
  for (const { name, command, count } of CHECKS) {
    console.log(`\n== ${name}`);
    const isGreen = run(command);
    const [more, less] = count?.() ?? [isGreen ? 1 : 0, isGreen ? 0 : 1];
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
if (what === 'test') test();
else mustRun([...COMMANDS[what], ...wishes]);
