import { writeFileSync } from 'node:fs';
import type { Reporter, TestCase, TestModule } from 'vitest/node';

/** Saves the results of the unit tests for the summary of `npm test` (see `testResults.mjs`). */
export default class UnitOutcomes implements Reporter {
  onTestRunEnd(modules: readonly TestModule[]) {
    const outcomes = modules.flatMap((module) => {
      const name = module.relativeModuleId;
      const tests = [...module.children.allTests()].filter((test) => test.result().state !== 'skipped');
      const faults = module.errors().map(({ message }) => ({ name, hasPassed: false, messages: [message] }));
      return [...tests.map(outcomeOf), ...faults];
    });
    writeFileSync(process.env.UNIT_OUTCOMES ?? '', JSON.stringify(outcomes));
  }
}

function outcomeOf(test: TestCase) {
  const { state, errors = [] } = test.result();
  const messages = errors.map((error) => {
    // Errors in a page refer to lines of the compiled file.
    const place = test.project.browser
      ?.parseErrorStacktrace(error)
      .map(({ file, line }) => `at ${file}:${line}`);
    return place ? [error.message, ...place].join('\n') : (error.stack ?? error.message);
  });
  const name = `${test.module.relativeModuleId} › ${test.fullName}`;
  return { name, hasPassed: state === 'passed', messages };
}
