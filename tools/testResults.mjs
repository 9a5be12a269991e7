/**
 * Reads the result files of both test runners. Each result has a name, whether the test passed in the end, and the
 * errors of failed attempts.
 */
import { existsSync, readFileSync } from 'node:fs';
import { stripVTControlCharacters } from 'node:util';

/** The file that `unitOutcomes.ts` has written. */
export const readUnitTests = (file) => read(file) ?? [];

export const readBrowserTests = (file) => read(file)?.suites.flatMap(readSuite) ?? [];

function readSuite({ specs, suites = [] }) {
  const tests = specs.flatMap(({ file, title, ok, tests }) => ({
    name: `${file} › ${title}`,
    hasPassed: ok,
    messages: tests.flatMap(({ results }) =>
      results.flatMap(({ errors }) => errors.map(({ message }) => message)),
    ),
  }));
  return [...tests, ...suites.flatMap(readSuite)];
}

/** A runner that was stopped leaves no file. */
function read(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;
}

/** Lists the failures at the end of the log, which is read first. */
export function summarise(outcomes) {
  const failed = outcomes.filter(({ hasPassed }) => !hasPassed);
  const flaky = outcomes.filter(({ hasPassed, messages }) => hasPassed && messages.length > 0);
  const list = (title, some) => (some.length > 0 ? [`== ${title}`, ...some.map(describe), ''] : []);
  return [
    '',
    ...list('failed', failed),
    ...list('flaky (passed at the second attempt)', flaky),
    `${outcomes.length - failed.length} passed, ${failed.length} failed`,
  ].join('\n');
}

function describe({ name, messages: [message = ''] }) {
  const lines = stripVTControlCharacters(message)
    .split('\n')
    .filter((line) => line && !line.includes('/node_modules/'));
  return [name, ...lines.slice(0, 8)].join('\n    ');
}
