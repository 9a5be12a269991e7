import type { Page } from '@playwright/test';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';
import { TWO_FRAMES, timeFrames } from './pageTimes';

/** Each dashboard's menu link, its query, and a selector for its rendered content. */
const DASHBOARDS = [
  ['My Tasks', 'GetTasksAssignedToMe', 'main li'],
  ['My Training', 'GetTrainingDashboard', 'main li'],
  ['Training Overview', 'GetTrainingDashboard', 'main li'],
] as const;

const LEARNERS = 2000;

/** The best run counts, since other load on the machine only slows it down. */
const ROUNDS = 3;
const SCROLLS = 10;

/** The time from the end of the response until its content is painted. */
function timeRendering([operation, drawn]: readonly [string, string]) {
  return new Promise<number>((measured) => {
    const observer = new MutationObserver(() => {
      const response = performance
        .getEntriesByType('resource')
        .findLast(({ name }) => name.endsWith(`op=${operation}`)) as PerformanceResourceTiming | undefined;
      if (!response?.responseEnd || !document.querySelector(drawn)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => measured(performance.now() - response.responseEnd)));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
}

async function openFromMenu(page: Page, link: string) {
  await page.getByPlaceholder('Find Rooms').fill(link);
  await page.getByRole('navigation').getByTitle(link, { exact: true }).click();
}

/** Adds members until the course has two thousand. */
function enrol(database: Database) {
  const course = database.one<{ id: number }>("SELECT id FROM rooms WHERE name = 'Safety at Sea'")?.id ?? 0;
  database.run(
    `WITH RECURSIVE numbers (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM numbers WHERE number < ?)
     INSERT INTO members (username, email, password, display_name, alias)
     SELECT 'learner' || number, 'learner' || number || '@harbourpine.example', '', 'Learner ' || number, 'learner' || number
     FROM numbers`,
    LEARNERS,
  );
  database.run(
    `INSERT INTO room_members (room_id, member_id) SELECT ?, id FROM members WHERE username LIKE 'learner%'`,
    course,
  );
}

/** The time from a response to its chart, once the charting library has loaded. */
async function timeChart(page: Page) {
  await page.goto('/engagementanalytics');
  await page.locator('main svg text').first().waitFor();
  // Waits for what the app prepares after its start, which isn't measured.
  await page.waitForTimeout(2000);
  const time = page.evaluate(timeRendering, ['GetAppAnalytics', 'main tbody tr:nth-of-type(30)'] as const);
  await page.getByRole('combobox', { name: 'Period' }).click();
  await page.getByRole('option', { name: 'Last 30 days' }).click();
  return time;
}

/** Clicks the button below the list until all learners have loaded. */
async function loadAll(total: number) {
  while (document.querySelectorAll('main li').length < total) {
    for (const button of document.querySelectorAll<HTMLElement>('main button'))
      if (button.textContent === 'Show more learners') button.click();
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
}

/** How long a member waits for figures after the response, and how a list of all learners scrolls. */
export const dashboards: Measure = async ({ database, openPage, slowdown }) => {
  const page = await openPage({ username: 'greta' });
  await page.setViewportSize({ width: 1400, height: 900 });
  const drawing = [];
  for (const [link, operation, drawn] of DASHBOARDS) {
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      // Reloads, since the cache would otherwise have the figures.
      await page.goto('/');
      await page.getByRole('list', { name: 'Posts' }).waitFor();
      const time = page.evaluate(timeRendering, [operation, drawn] as const);
      await openFromMenu(page, link);
      times.push(await time);
    }
    drawing.push({
      name: `rendering “${link}” after its response`,
      value: Math.min(...times),
      unit: 'ms',
      limit: 300,
    });
  }

  const charts = [];
  for (let round = 0; round < ROUNDS; round += 1) charts.push(await timeChart(page));
  drawing.push({
    name: 'rendering a chart after its response',
    value: Math.min(...charts),
    unit: 'ms',
    limit: 300,
  });

  enrol(database);
  await page.goto('/training');
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.getByRole('tab', { name: 'Learners' }).click();
  await page.getByRole('textbox', { name: 'Search', exact: true }).fill('learner');
  await page.getByText('Learner 1', { exact: true }).waitFor();
  await page.evaluate(loadAll, LEARNERS);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const rounds = [];
  for (let round = 0; round < SCROLLS; round += 1) {
    const last = page.locator('main li').last();
    await last.scrollIntoViewIfNeeded();
    const frames = (await last.evaluate(timeFrames)).sort((a, b) => a - b);
    rounds.push(frames[95] ?? 0);
  }
  await page.context().close();
  return [
    ...drawing,
    {
      name: `95th percentile of the frame time while scrolling ${LEARNERS} learners`,
      value: Math.min(...rounds),
      unit: 'ms',
      limit: TWO_FRAMES,
    },
  ];
};
