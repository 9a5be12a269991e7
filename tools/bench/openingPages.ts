import type { Page } from '@playwright/test';
import type { Measure } from './measurement';

const LINKS = ['Notifications', 'Photo Wall', 'Calendar', 'My Tasks', 'Support', 'Home'];

/** The best counts, since whatever else runs on the machine only adds. */
const ROUNDS = 6;

/** From the click to the next paint, which has the new page, as the browser itself tells it. */
async function timeClick(page: Page, link: string) {
  // The pointer is there first, as a member's is; what the driver does to find the link isn't the page's.
  await page.getByRole('navigation').getByTitle(link, { exact: true }).hover();
  await page.waitForTimeout(100);
  await page.evaluate(() => {
    const click = new Promise<number>((resolve) => {
      new PerformanceObserver((list) => {
        const entry = list.getEntries().find(({ name }) => name === 'click');
        if (entry) resolve(entry.duration);
      }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
      // Anything quicker isn't told.
      setTimeout(() => resolve(16), 1000);
    });
    Object.assign(window, { click });
  });
  await page.mouse.down();
  await page.mouse.up();
  return page.evaluate(() => (window as unknown as { click: Promise<number> }).click);
}

/** How long a member waits for a page that they have seen before. */
export const openingPages: Measure = async ({ openPage }) => {
  const page = await openPage({ username: 'ines' });
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  for (const link of LINKS) {
    await timeClick(page, link);
    await page.waitForLoadState('networkidle');
  }
  const times = new Map<string, number[]>(LINKS.map((link) => [link, []]));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const link of LINKS) times.get(link)?.push(await timeClick(page, link));
  }
  const results = [];
  for (const link of LINKS) {
    const value = Math.min(...(times.get(link) ?? []));
    results.push({ name: `opening “${link}” again`, value, unit: 'ms', limit: 100 });
  }
  await page.context().close();
  return results;
};
