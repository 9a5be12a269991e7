import type { Page } from '@playwright/test';
import type { Measure } from './measurement';

const LINKS = ['Notifications', 'Photo Wall', 'Calendar', 'My Tasks', 'Support', 'Home'];

/** The best run counts, since other load on the machine only slows it down. */
const ROUNDS = 15;

/** The time from the click to the next paint, which shows the new page. */
async function timeClick(page: Page, link: string) {
  // Hovers first, as a member would. The time that the test driver takes to find the link isn't the page's.
  await page.getByRole('navigation').getByTitle(link, { exact: true }).hover();
  await page.waitForTimeout(100);
  await page.evaluate(() => {
    const painted = new Promise<number>((resolve) => {
      window.addEventListener(
        'click',
        ({ timeStamp }) =>
          requestAnimationFrame(() => {
            // The message arrives after the paint.
            const { port1, port2 } = new MessageChannel();
            port1.onmessage = () => resolve(performance.now() - timeStamp);
            port2.postMessage('');
          }),
        { capture: true, once: true },
      );
    });
    Object.assign(window, { painted });
  });
  await page.mouse.down();
  await page.mouse.up();
  return page.evaluate(() => (window as unknown as { painted: Promise<number> }).painted);
}

/** How long a member waits for a page that they have opened before. */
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
  await page.context().close();
  return [...times].map(([link, values]) => ({
    name: `opening “${link}” again`,
    value: Math.min(...values),
    unit: 'ms',
    limit: 100,
  }));
};
