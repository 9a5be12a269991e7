import type { CDPSession } from '@playwright/test';
import { buildPage, openEmptyPage } from './buildPage';
import type { Measure } from './measurement';
import type { Change } from './postCache.page';

const BATCHES = 12;
const ROUNDS = 5;

/** The CPU time of the page's main thread so far, in milliseconds. */
async function workedTime(devtools: CDPSession) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
}

/** What it costs to add a page, or a live event, to a list of 1,000 posts. */
export const postCache: Measure = async ({ openPage, root, yardstick }) => {
  const page = await openPage();
  await openEmptyPage(page);
  await page.addScriptTag({ content: await buildPage(root, 'postCache.page.tsx') });
  await page.getByText('1000 posts').waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });

  const costOfOne = async (change: Change) => {
    await page.evaluate(`prepare('${change}')`);
    const before = await workedTime(devtools);
    await page.evaluate('finish()');
    return (await workedTime(devtools)) - before;
  };
  /** The best batch counts, since other load on the machine only slows it down. */
  const cost = async (change: Change) => {
    const batches: number[] = [];
    for (let batch = 0; batch < BATCHES; batch++) {
      let sum = 0;
      for (let round = 0; round < ROUNDS; round++) sum += await costOfOne(change);
      batches.push(sum / ROUNDS);
    }
    return Math.min(...batches) / yardstick;
  };
  const results = [
    {
      name: 'applying a live event with 1,000 cached posts',
      value: await cost('event'),
      unit: 'ms',
      limit: 16,
    },
    { name: 'adding a page to 1,000 cached posts', value: await cost('page'), unit: 'ms', limit: 16 },
  ];
  await page.context().close();
  return results;
};
