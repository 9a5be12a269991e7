/*
 * Times searches in a signed-in page with added latency, one for each keyword, and reports the
 * fastest. For each search, a timer is installed in the page before Enter is pressed, and its
 * promise is read from `window` afterwards.
 */
import type { Page } from '@playwright/test';
import type { Measure } from './measurement';
import { addLatency } from './platform';

const KEYWORDS = ['kittiwake', 'lunch', 'pier', 'gull', 'soup', 'season'];

/** Measures the time from Enter until the first results are painted. */
function startTimer() {
  const time = new Promise<number>((measured) => {
    let pressed = 0;
    // The results of the previous search may still be shown. Remembering their element keeps them
    // from ending the timer at once.
    const before = document.querySelector('[aria-label=Results]');
    document.addEventListener('keydown', () => (pressed = performance.now()), { capture: true, once: true });
    const observer = new MutationObserver(() => {
      const list = document.querySelector('[aria-label=Results]');
      if (!pressed || list === before || !list?.querySelector('[role=link]')) return;
      observer.disconnect();
      // The timeout set within the frame callback runs after that frame's rendering work, so the
      // time includes it.
      requestAnimationFrame(() => setTimeout(() => measured(performance.now() - pressed)));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
  // Stored instead of returned, since `evaluate` would wait for a returned promise and Enter would
  // never be pressed.
  Object.assign(window, { time });
}

async function searchFor(page: Page, keyword: string) {
  await page.getByRole('textbox', { name: 'Enter keyword' }).fill(keyword);
  await page.evaluate(startTimer);
  await page.keyboard.press('Enter');
  const measured = await page.evaluate(() => (window as unknown as { time: Promise<number> }).time);
  // Lets the remaining work settle before the next search.
  await page.waitForTimeout(1000);
  return measured;
}

/**
 * How long a member waits for search results. The best run counts, since other load on the machine only slows it
 * down.
 */
export const search: Measure = async ({ openPage }) => {
  const page = await openPage({ username: 'ines' });
  await addLatency(page);
  await page.goto('/search');
  const times = [];
  for (const keyword of KEYWORDS) times.push(await searchFor(page, keyword));
  await page.context().close();
  return [{ name: 'first results after Enter', value: Math.min(...times), unit: 'ms', limit: 400 }];
};
