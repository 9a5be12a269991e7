import { rmSync } from 'node:fs';
import { makeSampleFile } from '../platform/sample';

export const SAMPLE_FILE = '.data/browser-tests/sample.db';

/** Creates the sample organization once; each test starts with a copy. */
export default function makeSample() {
  rmSync('.data/browser-tests', { recursive: true, force: true });
  makeSampleFile(SAMPLE_FILE);
}
