/*
 * Fills two cloud accounts with mini apps. Both get the same 30 names, six places for each of five
 * purposes, and an app's position in that list decides its type, state and password by remainders.
 */
import type { Database } from '../database';

const ACCOUNTS = [
  { name: 'Harbour Operations', domain: 'apps.harbourpine.example' },
  { name: 'Guest Services', domain: 'guests.harbourpine.example' },
];
const PLACES = ['North Pier', 'South Pier', 'Boatyard', 'Ferry', 'Galley', 'Guest House'];
const PURPOSES = ['Checklist', 'Bookings', 'Lost & Found', 'Tide Board', 'Stock Count'];
/**
 * In seconds, so `now` has to be in seconds too.
 */
const DAY = 86_400;

/** Two cloud accounts whose apps have the same names, with one app in every lasting state. */
export function addMiniApps(database: Database, now: number) {
  for (const { name, domain } of ACCOUNTS) {
    const accountId = database.run(
      'INSERT INTO cloud_accounts (name, domain, managers) VALUES (?, ?, ?)',
      name,
      domain,
      JSON.stringify({ level: 'app' }),
    );
    const names = PURPOSES.flatMap((purpose) => PLACES.map((place) => `${place} ${purpose}`));
    // Here `place` is the position from 0 to 29. Position 5 is a stopped `php` app with a build
    // error and no password; position 27 runs, yet has a build error as well.
    names.forEach((appName, place) => {
      const isRunning = place % 3 === 0;
      database.run(
        `INSERT INTO mini_apps (account_id, name, type, endpoint, build_started, build_error, desired_tasks,
           tasks_before, tasks_changed, mysql_password) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        accountId,
        appName,
        place % 4 === 3 ? 'zip_frontend' : 'php',
        `app-${place + 1}`,
        now - (place + 1) * DAY,
        place % 11 === 5 ? 'No cluster has room for the service' : '',
        isRunning ? 1 : 0,
        0,
        isRunning ? now - DAY : 0,
        place % 2 === 0 ? 'sample-only' : null,
      );
    });
  }
}
