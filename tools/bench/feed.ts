import type { Page } from '@playwright/test';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';
import { TWO_FRAMES, timeFrames } from './pageTimes';

const POSTS = 5000;

/** The best run counts, since other load on the machine only slows it down. */
const ROUNDS = 5;

/**
 * Duplicates posts until the feed is long enough. Each round of copies is placed before the existing posts and
 * compressed to a hundredth of the time, so that no date becomes too early for the schema's integers.
 */
function writeOldPosts(database: Database) {
  const copied = `room_id, folder_id, form_id, type, member_id, title, fields, words, cover_id, created`;
  const count = () =>
    database.one<{ total: number }>('SELECT count(*) AS total FROM posts WHERE room_id = 1')?.total ?? 0;
  while (count() < POSTS) {
    database.run(
      `INSERT INTO posts (${copied}, active)
       SELECT ${copied}, earliest - 1 - (latest - active) / 100
       FROM posts, (SELECT min(active) AS earliest, max(active) AS latest FROM posts WHERE room_id = 1)
       WHERE room_id = 1 AND NOT draft AND NOT deleted AND NOT archived`,
    );
  }
}

/** Jumps to the end of the list again and again until all posts have loaded. */
async function scrollDown(page: Page) {
  const count = () =>
    page.getByRole('main').getByRole('listitem').first().getAttribute('aria-setsize').then(Number);
  const list = page.getByRole('list', { name: 'Posts' });
  let loaded = await count();
  while (loaded < POSTS) {
    await list.evaluate((element) => {
      const panel = element.closest('[role=tabpanel]')?.parentElement;
      panel?.scrollTo(0, 0.95 * panel.scrollHeight);
    });
    await page.waitForFunction(
      (before) =>
        Number(document.querySelector('main [aria-setsize]')?.getAttribute('aria-setsize')) > before,
      loaded,
    );
    loaded = await count();
  }
}

/**
 * The JS heap in megabytes after opening and closing a few posts. It varies by up to 15 % between runs, since the size of
 * the cache's sets depends on how they have grown.
 */
async function weighAfterReading(page: Page) {
  for (let count = 0; count < 5; count++) {
    await page.getByRole('list', { name: 'Posts' }).getByRole('link').nth(count).click();
    await page.getByRole('article').first().waitFor();
    await page.goBack();
  }
  await page.waitForTimeout(3000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** What a feed costs after a member has scrolled far down. */
export const feed: Measure = async ({ database, openPage }) => {
  writeOldPosts(database);
  const page = await openPage({ username: 'ines' });
  await page.goto('/');
  await page.getByRole('main').getByRole('listitem').first().waitFor();
  await scrollDown(page);
  await page.waitForTimeout(1000);
  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    const frames = (await page.getByRole('list', { name: 'Posts' }).evaluate(timeFrames)).sort(
      (a, b) => a - b,
    );
    rounds.push(frames[95] ?? 0);
  }
  const elements = await page.evaluate(() => document.querySelectorAll('*').length);
  const memory = await weighAfterReading(page);
  await page.context().close();
  return [
    { name: `DOM elements of a page with ${POSTS} posts`, value: elements, unit: '  ', limit: 800 },
    { name: 'its memory after opening some of the posts', value: memory, unit: 'MB', limit: 120 },
    {
      name: '95th percentile of the frame time while scrolling it',
      value: Math.min(...rounds),
      unit: 'ms',
      limit: TWO_FRAMES,
    },
  ];
};
