import { chromium } from '@playwright/test';
import { median } from 'es-toolkit';
import { CHROMIUM } from '../chromium.mjs';

/** A cheap phone is so much slower than the machine that the limits are for, and takes so many ms for the work below. */
const USUAL_SLOWDOWN = 4;
const USUAL_TIME = 150;

const ROUNDS = 15;

/** Runs in the page: a fixed piece of work of the kinds that the client does, and how long it takes. */
function work() {
  const start = performance.now();
  for (let list = 0; list < 3; list++) {
    const posts = Array.from({ length: 200 }, (_, id) => ({
      id,
      words: ['The', 'ferry', 'leaves', 'at', id],
    }));
    const rows = (JSON.parse(JSON.stringify(posts)) as typeof posts).map(({ id, words }) => {
      const row = document.createElement('li');
      row.style.cssText = `display: flex; padding: ${id % 10}px`;
      for (const word of words)
        row.append(Object.assign(document.createElement('span'), { textContent: word }));
      return row;
    });
    document.body.replaceChildren(...rows);
    document.body.getBoundingClientRect();
  }
  return performance.now() - start;
}

export interface Speed {
  /** How many times longer this machine takes for the same work than the one that the limits are for. */
  yardstick: number;
  /** So much the pages are slowed down here to run as they do there. The line and the screen keep their own pace. */
  slowdown: number;
}

/** Finds out how fast this machine is just now. */
export async function readYardstick(): Promise<Speed> {
  const browser = await chromium.launch(CHROMIUM);
  const page = await browser.newPage();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: USUAL_SLOWDOWN });
  const times = [];
  for (let round = 0; round < ROUNDS; round++) times.push(await page.evaluate(work));
  await browser.close();
  const yardstick = median(times) / USUAL_TIME;
  return { yardstick, slowdown: Math.max(1, USUAL_SLOWDOWN / yardstick) };
}
