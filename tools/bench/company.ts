import type { Page } from '@playwright/test';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';

const PEOPLE = 20_000;

/** How many rooms the colleague is in whose profile is opened. */
const ROOMS = 2000;

/** The best run counts, since other load on the machine only slows it down. */
const ROUNDS = 3;

/** Adds the new members to the first room, where they read and like a post. Returns the post's id. */
function hire(database: Database) {
  const postId =
    database.one<{ id: number }>(
      'SELECT id FROM posts WHERE room_id = 1 AND NOT draft AND NOT deleted AND NOT archived LIMIT 1',
    )?.id ?? 0;
  const counted = `WITH RECURSIVE numbers (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM numbers WHERE number < ?)`;
  const hands = "FROM members WHERE username LIKE 'hand%'";
  database.transaction(() => {
    database.run(
      `${counted} INSERT INTO members (username, email, password, display_name, alias)
       SELECT 'hand' || number, 'hand' || number || '@harbourpine.example', '', 'Hand ' || number, 'hand' || number
       FROM numbers`,
      PEOPLE,
    );
    database.run(`INSERT INTO room_members (room_id, member_id) SELECT 1, id ${hands}`);
    database.run(`INSERT INTO post_marks SELECT ?, id, 'read', unixepoch() ${hands}`, postId);
    database.run(`INSERT INTO post_marks SELECT ?, id, 'like', unixepoch() ${hands}`, postId);
    database.run(`${counted} INSERT INTO rooms (name) SELECT 'Cabin ' || number FROM numbers`, ROOMS);
    database.run(
      "INSERT INTO room_members (room_id, member_id) SELECT id, 2 FROM rooms WHERE name LIKE 'Cabin %'",
    );
  });
  return postId;
}

/** Runs in the page: adds up the long tasks (over 50 ms), which block the page. */
function watchForWork() {
  const seen = { blocked: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.blocked += duration;
  }).observe({ type: 'longtask' });
}

/** Runs in the page: returns the sum once all long tasks have been reported. */
async function readBlocked() {
  await new Promise((told) => requestIdleCallback(told));
  return (window as unknown as { seen: { blocked: number } }).seen.blocked;
}

/** Navigates like a click on a link. */
function follow(address: string) {
  history.pushState(null, '', address);
  dispatchEvent(new PopStateEvent('popstate'));
}

/** The pages that a member opens in turn, each with an element that shows when it is ready. */
function openings(page: Page, postId: number) {
  const readers = page.getByRole('button', { name: /^Read by 200/ });
  return [
    {
      name: 'a room with all members',
      open: () => page.evaluate(follow, '/rooms/1'),
      shown: page.getByRole('heading', { name: 'All Hands' }),
    },
    {
      name: 'a post that everybody has read',
      open: () => page.evaluate(follow, `/rooms/1/posts/${postId}`),
      shown: readers,
    },
    {
      name: 'the menu of its readers',
      open: () => readers.click(),
      shown: page.getByText('Hand 1', { exact: true }),
    },
    {
      name: 'the profile of a member of 2,000 rooms',
      open: () => page.evaluate(follow, '/members/2/profile'),
      shown: page.getByText('Cabin 1', { exact: true }),
    },
  ];
}

/**
 * How long pages are blocked on a desktop computer in a company of 20,000 people. The times are scaled to the machine
 * that the limits were set on.
 */
export const company: Measure = async ({ database, openPage, yardstick }) => {
  const postId = hire(database);
  const times = new Map<string, number[]>();
  for (let round = 0; round < ROUNDS; round++) {
    const page = await openPage({ username: 'ines' });
    await page.setViewportSize({ width: 1400, height: 900 });
    await page.goto('/');
    await page.getByRole('list', { name: 'Posts' }).waitFor();
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    // Waits for what the app prepares after its start, which isn't measured.
    await page.waitForTimeout(3000);
    for (const { name, open, shown } of openings(page, postId)) {
      await page.evaluate(watchForWork);
      await open();
      await shown.waitFor();
      await page.waitForTimeout(1000);
      times.set(name, [...(times.get(name) ?? []), (await page.evaluate(readBlocked)) / yardstick]);
    }
    await page.context().close();
  }
  return [...times].map(([name, values]) => ({
    name: `blocking time of opening ${name}`,
    value: Math.min(...values),
    unit: 'ms',
    limit: 200,
  }));
};
