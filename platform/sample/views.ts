import type { Database } from '../database';

const DAY = 24 * 3600;

/**
 * Visits have been counted for half a year. Everybody has opened what they have read, some of it twice, each in a
 * browser of their own.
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
  // Nobody signs in every day: a session lasts.
  database.run(
    `INSERT INTO sign_ins SELECT member_id, min(created) FROM post_views
     GROUP BY member_id, created / ${DAY} HAVING (member_id + created / ${DAY}) % 3 = 0`,
  );
}
