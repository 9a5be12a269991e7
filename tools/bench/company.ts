import type { Page } from '@playwright/test';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';

const PEOPLE = 20_000;

/** So many rooms the colleague belongs to whose profile is opened. */
const ROOMS = 2000;

/** The best counts, since whatever else runs on the machine only adds. */
const ROUNDS = 3;

/** All the new ones join the first room, and read and like a post there, whose id is answered. */
function hire(database: Database) {
  const postId =
    database.one<{ id: number }>(
      'SELECT id FROM posts WHERE room_id = 1 AND NOT draft AND NOT deleted AND NOT archived LIMIT 1',
    )?.id ?? 0;
  const counted = `WITH RECURSIVE numbers (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM numbers WHERE number < ?)`;
  const hands = "FROM members WHERE username LIKE 'hand%'";
  database.together(() => {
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

/** Runs in the page: notes from now on for how long it is blocked altogether, by work of more than 50 ms at a time. */
function watchForWork() {
  const seen = { blocked: 0 };
  Object.assign(window, { seen });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.blocked += duration;
  }).observe({ type: 'longtask' });
}

/** Runs in the page: what has blocked it, once it has told of everything. */
async function readBlocked() {
  await new Promise((told) => requestIdleCallback(told));
  return (window as unknown as { seen: { blocked: number } }).seen.blocked;
}

/** Goes to the address as a click on a link does. */
function follow(address: string) {
  history.pushState(null, '', address);
  dispatchEvent(new PopStateEvent('popstate'));
}

/** What a member opens one after the other, each with something that is there once it shows. */
function openings(page: Page, postId: number) {
  const readers = page.getByRole('button', { name: /^Read by 200/ });
  return [
    {
      name: 'a room of everybody',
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
      name: 'the profile of somebody in 2,000 rooms',
      open: () => page.evaluate(follow, '/members/2/profile'),
      shown: page.getByText('Cabin 1', { exact: true }),
    },
  ];
}

/**
 * For how long a company of 20,000 people blocks the page of a member at a desk, where the whole company is in sight. It
 * counts as on the machine that the limits are for.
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
    // What the app prepares once it has opened isn't what is measured.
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
    name: `time that opening ${name} blocks`,
    value: Math.min(...values),
    unit: 'ms',
    limit: 200,
  }));
};
