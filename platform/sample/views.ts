import type { Database } from '../database';

const DAY = 24 * 3600;

/**
 * Adds the recorded visits of the last half year. Everybody has opened the posts that they have read, some of them
 * twice, each member in their own browser.
 */
export function addViews(database: Database, today: number) {
  for (const [which, later] of [
    ['1', 0],
    ['(post_id + member_id) % 3 = 0', DAY],
  ] as const) {
    database.run(
      `INSERT INTO post_views
       SELECT post_id, member_id, CASE member_id % 7
         WHEN 0 THEN 'Firefox' WHEN 1 THEN 'Safari' WHEN 2 THEN 'Safari' WHEN 3 THEN 'Microsoft Edge' ELSE 'Chrome' END,
         created + ? FROM post_marks WHERE kind = 'read' AND created BETWEEN ? AND ? AND ${which}`,
      later,
      today - 180 * DAY,
      today - later,
    );
  }
  // Members don't sign in every day, since sessions last.
  database.run(
    `INSERT INTO sign_ins SELECT member_id, min(created) FROM post_views
     GROUP BY member_id, created / ${DAY} HAVING (member_id + created / ${DAY}) % 3 = 0`,
  );
}
