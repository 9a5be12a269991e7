import type { Page } from '@playwright/test';
import type { Measure } from './measurement';
import type { BenchPlatform } from './platform';

/** Adds up the compressed size of the JavaScript that the page loads. */
function countScripts(page: Page) {
  const sizes: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script')
      sizes.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  return async () => (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000;
}

/** Records the first and the largest paint, and how long the page was blocked by long tasks (over 50 ms). */
function observePaint(page: Page) {
  return page.addInitScript(() => {
    const seen = { firstPaint: 0, largestPaint: 0, blocked: 0 };
    Object.assign(window, { seen });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries())
        if (entry.name === 'first-contentful-paint') seen.firstPaint = entry.startTime;
    }).observe({ type: 'paint', buffered: true });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) seen.largestPaint = entry.startTime;
    }).observe({ type: 'largest-contentful-paint', buffered: true });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) seen.blocked += entry.duration - 50;
    }).observe({ type: 'longtask', buffered: true });
  });
}

interface Place {
  name: string;
  username?: string;
  /**
   * A selector for what is there once the page is usable. Keep it simple, since evaluating it takes time in the page,
   * too.
   */
  shows: string;
  scripts: number;
}

const ROUNDS = 2;

/** Opens the page as on a member's first visit. */
async function open({ username, shows }: Place, { openPage }: BenchPlatform) {
  const page = await openPage({ username, isSlowNetwork: true });
  const scriptSize = countScripts(page);
  await observePaint(page);
  // The app shell fades in, and browsers don't count elements that start invisible as a paint.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await page.waitForSelector(shows);
  // Ends before the app preloads what members open next.
  await page.waitForTimeout(900);
  const times = await page.evaluate(
    () => (window as unknown as { seen: Record<'firstPaint' | 'largestPaint' | 'blocked', number> }).seen,
  );
  const scripts = await scriptSize();
  await page.context().close();
  return { ...times, scripts };
}

/**
 * How long the sign-in page and the home feed take on a slow network. The better of two runs counts, since other load
 * on the machine only slows it down.
 */
export const loading: Measure = async (platform) => {
  const places: Place[] = [
    { name: 'sign-in page', username: undefined, shows: 'input', scripts: 230 },
    { name: 'home feed', username: 'ines', shows: '[aria-label=Posts] [role=link]', scripts: 380 },
  ];
  const results = [];
  for (const place of places) {
    const rounds: Awaited<ReturnType<typeof open>>[] = [];
    for (let round = 0; round < ROUNDS; round++) rounds.push(await open(place, platform));
    const least = (key: keyof (typeof rounds)[number]) => Math.min(...rounds.map((seen) => seen[key]));
    const { name, scripts } = place;
    results.push(
      { name: `JavaScript up to the ${name}`, value: least('scripts'), unit: 'kB', limit: scripts },
      { name: `first paint of the ${name}`, value: least('firstPaint'), unit: 'ms', limit: 2000 },
      { name: `largest paint of the ${name}`, value: least('largestPaint'), unit: 'ms', limit: 4000 },
      { name: `blocking time of loading the ${name}`, value: least('blocked'), unit: 'ms', limit: 600 },
    );
  }
  return results;
};
