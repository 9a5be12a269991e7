import type { Page } from '@playwright/test';
import type { Measure } from './measurement';
import type { BenchPlatform } from './platform';

/** Counts the JavaScript that the page fetches, as it travels. */
function countScripts(page: Page) {
  const sizes: Promise<number>[] = [];
  page.on('requestfinished', (request) => {
    if (request.resourceType() === 'script')
      sizes.push(request.sizes().then(({ responseBodySize }) => responseBodySize));
  });
  return async () => (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000;
}

/** The times of the first and the largest paint, and how long the page was blocked by work of more than 50 ms at a time. */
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
  /** What is there once a member can use the page; a plain selector, since looking for it costs the page time too. */
  shows: string;
  scripts: number;
}

const ROUNDS = 2;

/** Opens the page anew, as a member does who has never been there. */
async function open({ username, shows }: Place, { openPage }: BenchPlatform) {
  const page = await openPage({ username, isSlowLine: true });
  const scriptSize = countScripts(page);
  await observePaint(page);
  // The frame fades in, and the browser never counts what is invisible at first as a paint.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await page.waitForSelector(shows);
  // Before the app fetches what members open next.
  await page.waitForTimeout(900);
  const times = await page.evaluate(
    () => (window as unknown as { seen: Record<'firstPaint' | 'largestPaint' | 'blocked', number> }).seen,
  );
  const scripts = await scriptSize();
  await page.context().close();
  return { ...times, scripts };
}

/**
 * What it takes until a member sees the sign-in page, and their home feed, on a slow line. The quicker of two counts:
 * whatever else the machine does slows a page down, but never speeds it up.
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
      { name: `time that loading the ${name} blocks`, value: least('blocked'), unit: 'ms', limit: 600 },
    );
  }
  return results;
};
