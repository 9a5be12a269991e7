import type { Database } from '../database';
import { chanceFrom } from './chance';

const DAY = 24 * 3600;

/** The responses of members by type of post. Repeated ones are more frequent. */
const ANSWERS: Record<string, string[]> = {
  event: ['Attending', 'Attending', 'Not Attending'],
  training: ['1', '1', '1', '0'],
  policy: ['1'],
  task: ['Completed', 'Completed', 'In Progress'],
};

/** These members complete everything they read, so that some courses are completed. */
export const isThorough = (memberId: number) => memberId % 3 === 0;

/** Adds responses of most members who have read a post, without exceeding the seats of events. */
export function addResponses(database: Database, today: number) {
  const chance = chanceFrom(13);
  const readers = database.all<{
    post_id: number;
    member_id: number;
    type: string;
    created: number;
    seats: number | null;
  }>(
    `SELECT post_id, post_marks.member_id, type, post_marks.created,
       json_extract(fields, '$.viewer_input.value.max_responses') AS seats
     FROM post_marks JOIN posts ON posts.id = post_id
     WHERE kind = 'read' AND json_extract(fields, '$.viewer_input') IS NOT NULL
       AND (type != 'task' OR fields LIKE '%"user_id":' || post_marks.member_id || ',%') ORDER BY post_id, post_marks.member_id`,
  );
  const taken = new Map<number, number>();
  for (const { post_id, member_id, type, created, seats } of readers) {
    const isOverdue = type === 'task' && created < today - 30 * DAY;
    const isTicked = type !== 'event' && (isThorough(member_id) || isOverdue);
    if (!isTicked && chance.happens(0.3)) continue;
    const [first = '', ...others] = ANSWERS[type] ?? [];
    const answer = isTicked ? first : chance.pick([first, ...others]);
    const attending = taken.get(post_id) ?? 0;
    if (answer === 'Attending' && attending >= (seats ?? Number.POSITIVE_INFINITY)) continue;
    if (answer === 'Attending') taken.set(post_id, attending + 1);
    database.run(
      'INSERT INTO responses (post_id, member_id, value, created) VALUES (?, ?, ?, ?)',
      post_id,
      member_id,
      answer,
      created,
    );
  }
  // A member who has completed a lesson has also seen its files.
  database.run(
    `INSERT INTO attachment_views SELECT attachments.id, responses.member_id
     FROM attachments JOIN responses ON responses.post_id = attachments.post_id WHERE required AND value = '1'`,
  );
}
