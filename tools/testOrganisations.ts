/** Lends organisations to the tests that run in a page: each is a platform of its own, with the sample in it. */
import { copyFileSync, mkdirSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { TestProject } from 'vitest/node';
import { openDatabase } from '../platform/database';
import { fillWithSample } from '../platform/sample';
import { startPlatform } from '../platform/server';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where a test asks for an organisation; the answer is its address. */
    organisations: string;
  }
}

const FOLDER = '.data/page-tests';
const SAMPLE_FILE = `${FOLDER}/sample.db`;

function makeSample() {
  rmSync(FOLDER, { recursive: true, force: true });
  const { database } = openDatabase(SAMPLE_FILE);
  fillWithSample(database);
  database.close();
}

export default async function lendOrganisations({ provide }: TestProject) {
  const lent: Awaited<ReturnType<typeof startPlatform>>[] = [];
  let isSampleMade = false;

  const lender = createServer(async (_request, response) => {
    // Most runs ask for none, so nothing is made ahead.
    if (!isSampleMade) makeSample();
    isSampleMade = true;
    const folder = `${FOLDER}/${lent.length}`;
    mkdirSync(folder);
    copyFileSync(SAMPLE_FILE, `${folder}/organisation.db`);
    const platform = await startPlatform({
      file: `${folder}/organisation.db`,
      port: 0,
      client: (_unknown, answer) => answer.writeHead(404).end(),
    });
    lent.push(platform);
    response.setHeader('Access-Control-Allow-Origin', '*').end(platform.address);
  });
  await new Promise<void>((listening) => lender.listen(0, listening));
  provide('organisations', `http://localhost:${(lender.address() as AddressInfo).port}`);

  return async () => {
    lender.close();
    for (const platform of lent) await platform.close();
  };
}
