import type { Database } from '../database';

const HASHTAGS = ['safety', 'boatyard', 'recipes'];

/** What the members listed for signing in follow besides their rooms. */
export function addFollows(database: Database, memberIds: number[]) {
  memberIds.slice(0, 4).forEach((id, index) => {
    for (const other of memberIds.slice(6 + index, 9 + index)) {
      database.run('INSERT INTO member_follows VALUES (?, ?)', id, other);
    }
    for (const hashtag of HASHTAGS.slice(index % 2)) {
      database.run('INSERT INTO hashtag_follows VALUES (?, ?)', id, hashtag);
    }
  });
}
