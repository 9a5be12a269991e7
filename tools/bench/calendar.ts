import type { Database } from '../../platform/database';
import type { Measure } from './measurement';
import { addLatency } from './platform';

const EVENTS = 500;
const ROUNDS = 5;

const DATE = '$.event_datetime.value';

/** Fills this month and the next with events on their first 27 days. */
function planEvents(database: Database) {
  const now = new Date();
  for (const month of [now.getMonth(), now.getMonth() + 1]) {
    const first = Date.UTC(now.getFullYear(), month, 1, 9) / 1000;
    for (let count = 0; count < EVENTS; count += 1) {
      const start = first + (count % 27) * 24 * 3600;
      database.run(
        `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, title, fields, words, created, active)
         SELECT room_id, folder_id, form_id, type, member_id, title,
           json_set(fields, '${DATE}.start_datetime', ?, '${DATE}.end_datetime', ?), words, created, active
         FROM posts WHERE type = 'event' AND NOT deleted AND NOT archived LIMIT 1 OFFSET ?`,
        start,
        start + 3600,
        count % 40,
      );
    }
  }
}

/** The time from the response with the month's events until they are painted. */
function timeMonth() {
  return new Promise<number>((measured) => {
    // Created early, since the first message of a new channel is slow.
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      const [response] = performance
        .getEntriesByType('resource')
        .filter(({ name }) => name.includes('SearchForEvents')) as PerformanceResourceTiming[];
      measured(performance.now() - (response?.responseEnd ?? Number.NaN));
    };
    const observer = new MutationObserver(() => {
      if (document.querySelectorAll('main button[title]').length < 27) return;
      observer.disconnect();
      // Arrives right after the paint, before anything that the page has deferred.
      requestAnimationFrame(() => port2.postMessage(''));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
}

/** The time from the click on the arrow until the next month is painted. Infinite if it appears without its events. */
function timeNextMonth() {
  return new Promise<number>((measured) => {
    document.addEventListener(
      'click',
      ({ timeStamp }) =>
        requestAnimationFrame(() =>
          setTimeout(() => {
            const isBlank = document.querySelectorAll('main button[title]').length < 27;
            measured(isBlank ? Number.POSITIVE_INFINITY : performance.now() - timeStamp);
          }),
        ),
      { capture: true, once: true },
    );
  });
}

/**
 * How long a member waits for a full month. The best run counts, since other load on the machine only slows it down.
 */
export const calendar: Measure = async ({ database, openPage }) => {
  planEvents(database);
  const months = [];
  const nextMonths = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const page = await openPage({ username: 'ines' });
    await page.setViewportSize({ width: 1400, height: 900 });
    await addLatency(page);
    await page.goto('/');
    await page.getByRole('list', { name: 'Posts' }).waitFor();
    await page.waitForTimeout(2000);
    const month = page.evaluate(timeMonth);
    await page.getByRole('navigation').getByRole('link', { name: 'Calendar', exact: true }).click();
    months.push(await month);
    await page.waitForTimeout(3000);
    const time = page.evaluate(timeNextMonth);
    await page.getByRole('button', { name: 'Next page' }).click();
    nextMonths.push(await time);
    await page.context().close();
  }
  return [
    {
      name: `rendering a month with ${EVENTS} events`,
      value: Math.min(...months),
      unit: 'ms',
      limit: 300,
    },
    { name: 'showing the next month after a click', value: Math.min(...nextMonths), unit: 'ms', limit: 300 },
  ];
};
