import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { builtClient } from '../../platform/builtClient';
import { findMember, startSession } from '../../platform/domains/members/sessions';
import { startPlatform } from '../../platform/server';
import { CHROMIUM } from '../chromium.mjs';
import type { Speed } from './yardstick';

/** A slow 4G network, in bytes per second. */
const SLOW_4G = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };

/** Adds 100 ms to each response. */
export async function addLatency(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
  await devtools.send('Network.emulateNetworkConditions', { ...unlimited, latency: 100 });
}

export type BenchPlatform = Awaited<ReturnType<typeof benchPlatform>>;

/** Starts a platform with sample data and the client built in `root`, and opens pages on a simulated slow device. */
export async function benchPlatform(root: string, speed: Speed) {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const platform = await startPlatform({
    file: join(folder, 'organisation.db'),
    port: 0,
    client: builtClient(join(root, 'dist')),
  });
  const browser = await chromium.launch(CHROMIUM);

  /** Opens a page with the CPU speed of a cheap phone, signed in as `username` if it is given. */
  async function openPage({
    username,
    isSlowNetwork = false,
  }: {
    username?: string;
    isSlowNetwork?: boolean;
  } = {}): Promise<Page> {
    const context = await browser.newContext({
      baseURL: platform.appOrigin,
      viewport: { width: 390, height: 844 },
    });
    const member = username && findMember(platform.database, username);
    if (member) {
      const { sessionKey, sharedKey } = startSession(platform.database, member.id);
      await context.addCookies([
        { name: 'session_key', value: sessionKey, url: platform.appOrigin },
        { name: 'shared_key', value: sharedKey, url: platform.appOrigin },
      ]);
    }
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: speed.slowdown });
    if (isSlowNetwork) {
      await devtools.send('Network.enable');
      await devtools.send('Network.emulateNetworkConditions', SLOW_4G);
    }
    return page;
  }

  async function close() {
    await browser.close();
    await platform.close();
    rmSync(folder, { recursive: true });
  }

  return { ...platform, ...speed, root, openPage, close };
}
