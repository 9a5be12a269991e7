import { chromium } from '@playwright/test';
import { median } from 'es-toolkit';
import { CHROMIUM } from '../chromium.mjs';

/**
 * How much slower a cheap phone is than the machine that the limits were set on, and how many milliseconds `work`
 * takes on that machine.
 */
const USUAL_SLOWDOWN = 4;
const USUAL_TIME = 150;

const ROUNDS = 15;

/** Runs in the page: a fixed amount of work similar to the client's. Returns its duration. */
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
  /** How many times slower this machine is than the one that the limits were set on. */
  yardstick: number;
  /** How much to throttle the CPU here to get the same speed as there. Network and frame rate aren't scaled. */
  slowdown: number;
}

/** Measures the current speed of this machine. */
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
