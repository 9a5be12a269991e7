import type { Page } from '@playwright/test';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';

/** What the menu calls a dashboard, what it asks for, and what shows that it is drawn. */
const DASHBOARDS = [
  ['My Tasks', 'GetTasksAssignedToMe', 'main li'],
  ['My Training', 'GetTrainingDashboard', 'main li'],
  ['Training Overview', 'GetTrainingDashboard', 'main li'],
  ['Engagement', 'GetAppAnalytics', 'main svg path[stroke]'],
] as const;

const LEARNERS = 2000;

/** Of a screen that shows 60 a second, in milliseconds. */
const TWO_PICTURES = 34;

/** The best counts, since whatever else runs on the machine only adds. */
const ROUNDS = 5;

/** From the last byte of the answer until what it brings is painted. */
function timeDrawing([operation, drawn]: readonly [string, string]) {
  performance.clearResourceTimings();
  return new Promise<number>((measured) => {
    const observer = new MutationObserver(() => {
      const answer = performance
        .getEntriesByType('resource')
        .findLast(({ name }) => name.endsWith(`op=${operation}`)) as PerformanceResourceTiming | undefined;
      if (!answer?.responseEnd || !document.querySelector(drawn)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => measured(performance.now() - answer.responseEnd)));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
}

async function openFromMenu(page: Page, link: string) {
  await page.getByPlaceholder('Find Rooms').fill(link);
  await page.getByRole('navigation').getByTitle(link, { exact: true }).click();
}

/** Enrols so many new members in a course that it has two thousand. */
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

/** Scrolls up from the end of the list at the speed of a flick, and answers how long each frame took. */
async function timeFrames() {
  let panel = document.querySelector('main li')?.parentElement;
  while (panel && getComputedStyle(panel).overflowY !== 'auto') panel = panel.parentElement;
  panel?.scrollTo(0, panel.scrollHeight);
  const frames: number[] = [];
  let last = await new Promise(requestAnimationFrame);
  while (frames.length < 100) {
    panel?.scrollBy(0, -50);
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  return frames;
}

/** How long a member waits for the figures that have come, and how a list of everybody scrolls. */
export const dashboards: Measure = async ({ database, openPage }) => {
  const page = await openPage({ username: 'greta' });
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  const drawing = [];
  for (const [link, operation, drawn] of DASHBOARDS) {
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const time = page.evaluate(timeDrawing, [operation, drawn] as const);
      await openFromMenu(page, link);
      times.push(await time);
      await openFromMenu(page, 'Home');
      await page.waitForTimeout(500);
    }
    drawing.push({
      name: `drawing “${link}” after its answer`,
      value: Math.min(...times),
      unit: 'ms',
      limit: 300,
    });
  }

  enrol(database);
  await page.goto('/training');
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.getByRole('tab', { name: 'Learners' }).click();
  await page.getByRole('textbox', { name: 'Search', exact: true }).fill('learner');
  const learners = page.getByRole('main').getByRole('listitem');
  await learners.filter({ hasText: 'Learner 1' }).first().waitFor();
  while ((await learners.count()) < LEARNERS) {
    const loaded = await learners.count();
    await page.getByRole('button', { name: 'Show more learners' }).click();
    await learners.nth(loaded).waitFor({ state: 'attached' });
  }
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const frames = (await page.evaluate(timeFrames)).sort((a, b) => a - b);
    rounds.push(frames[95] ?? 0);
  }
  await page.context().close();
  return [
    ...drawing,
    {
      name: `95 of 100 frames while scrolling ${LEARNERS} learners`,
      value: Math.min(...rounds),
      unit: 'ms',
      limit: TWO_PICTURES,
    },
  ];
};
