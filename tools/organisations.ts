/** Creates sample organizations for tests that run in a page, each with its own platform. */
import { copyFileSync, mkdirSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { makeSampleFile } from '../platform/sample';
import { startPlatform } from '../platform/server';

const FOLDER = `.data/page-tests/${process.pid}`;
const SAMPLE_FILE = `${FOLDER}/sample.db`;

let count = 0;

/** Each request returns the URL of a new organization. Nothing is prepared in advance, since most runs need none. */
const organisationServer = createServer(async (_request, response) => {
  if (count === 0) makeSampleFile(SAMPLE_FILE);
  count += 1;
  const file = `${FOLDER}/${count}/organisation.db`;
  mkdirSync(`${FOLDER}/${count}`);
  copyFileSync(SAMPLE_FILE, file);
  const client = (_unknown: unknown, answer: { writeHead: (status: number) => { end: () => void } }) =>
    answer.writeHead(404).end();
  const { appOrigin } = await startPlatform({ file, port: 0, client });
  response.setHeader('Access-Control-Allow-Origin', '*').end(appOrigin);
});
organisationServer.listen(0, () =>
  console.log(`http://localhost:${(organisationServer.address() as AddressInfo).port}`),
);

// The pipe closes when the test runner ends, even if it crashes.
process.stdin.resume().once('end', () => {
  rmSync(FOLDER, { recursive: true, force: true });
  process.exit();
});
