import type { Page } from '@playwright/test';
import type { Measure } from './measurement';

/** Opens the post like a click on its row, and resolves when its comments are painted. */
function openPost(address: string) {
  return new Promise<number>((opened) => {
    const start = performance.now();
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
    const observer = new MutationObserver(() => {
      if (document.querySelectorAll('[id^=comment-] footer').length === 0) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => opened(performance.now() - start)));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
}

/** Scrolls to the end, a third of a screen at a time. Returns the share of frames with a gap, and the longest pause. */
async function scrollThrough() {
  const thread = document.querySelector('[id^=comment-]')?.closest('section');
  let pane = thread?.parentElement;
  while (pane && !/auto|scroll/.test(getComputedStyle(pane).overflowY)) pane = pane.parentElement;
  if (!thread || !pane) throw new Error('The page has no scrollable comment thread');
  let [pictures, gaps, longestStop] = [0, 0, 0];
  let last = await new Promise<number>((painted) => requestAnimationFrame(painted));
  while (pane.scrollTop + pane.clientHeight < pane.scrollHeight - 1) {
    pane.scrollTop += pane.clientHeight / 3;
    const now = await new Promise<number>((painted) => requestAnimationFrame(painted));
    longestStop = Math.max(longestStop, now - last);
    last = now;
    pictures += 1;
    const { left, width, top, bottom } = thread.getBoundingClientRect();
    const middle = Math.min(Math.max(innerHeight / 2, top + 1), bottom - 1);
    const shown = document.elementFromPoint(left + width / 2, middle)?.closest('article, section > *');
    if (!shown?.textContent?.trim()) gaps += 1;
  }
  return { gaps: (100 * gaps) / pictures, longestStop };
}

/**
 * A post with a thousand comments: how long it takes to open, and how it scrolls. The best of five runs counts, since
 * other load on the machine only slows it down.
 */
export const commentThread: Measure = async ({ openPage, database }) => {
  const longest = database.one<{ post_id: number }>(
    'SELECT post_id FROM comments GROUP BY post_id ORDER BY count(*) DESC LIMIT 1',
  );
  const times = [];
  let page: Page | undefined;
  for (let opening = 0; opening < 5; opening++) {
    await page?.context().close();
    page = await openPage({ username: 'ines' });
    await page.goto('/');
    await page.getByRole('list', { name: 'Posts' }).waitFor();
    await page.waitForTimeout(2000);
    times.push(await page.evaluate(openPost, `/posts/${longest?.post_id}`));
  }
  if (!page) return [];
  await page.waitForTimeout(1000);
  const { gaps, longestStop } = await page.evaluate(scrollThrough);
  await page.context().close();
  return [
    { name: 'opening a post with 1,000 comments', value: Math.min(...times), unit: 'ms', limit: 1000 },
    { name: 'frames with missing comments while scrolling', value: gaps, unit: '%', limit: 0 },
    { name: 'longest pause while scrolling', value: longestStop, unit: 'ms', limit: 250 },
  ];
};
