/*
 * Starts the development server as a child process with a database of its own and reads its
 * address from the printed output. It then expects a client source to be served and several paths
 * to the database to be refused.
 */
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { createInterface } from 'node:readline';
import { expect, onTestFinished, test } from 'vitest';

test('the development server serves the client, but no database', async () => {
  const folder = `.data/start-test-${process.pid}`;
  const database = `${folder}/organisation.db`;
  // With the test runner's NODE_ENV, Vite would rebuild the dependency cache that `npm start` uses.
  const { NODE_ENV: _, ...env } = process.env;
  const server = spawn('node', ['--import', 'tsx', 'platform/main.ts'], {
    env: { ...env, PORT: '0', PLATFORM_DATABASE: database },
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  // Registered before the first wait, so the process and its folder also go away when a later step
  // fails.
  onTestFinished(() => {
    server.kill();
    rmSync(folder, { recursive: true, force: true });
  });
  let url: string | undefined;
  // The loop also ends when the process closes its output. `url` is then undefined, and the first
  // request fails.
  for await (const line of createInterface(server.stdout)) {
    url = /http:\S+/.exec(line)?.[0];
    if (url) break;
  }

  const statusOf = async (path: string) => (await fetch(`${url}/${path}`)).status;
  expect(await statusOf('app/start.ts')).toBe(200);
  for (const path of [
    database,
    `${database}-wal`,
    `@fs${process.cwd()}/${database}`,
    `@fs${process.cwd()}/${database}?import&raw`,
  ])
    expect.soft(await statusOf(path), path).toBe(403);
}, 120_000);
