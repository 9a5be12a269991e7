import type { Database } from '../database';
import { searchable } from '../domains/posts/content';
import type { Chance } from './chance';
import type { SampleRoom } from './rooms';
import { wordsBy } from './words';

const POSTS = 3000;
const HOUR = 3600;

/** Fills the rooms with a good two years of posts, denser towards today, most of them read and answered. */
export function addPosts(database: Database, rooms: SampleRoom[], chance: Chance, today: number) {
  const words = wordsBy(chance);
  for (let index = 0; index < POSTS; index++) {
    const room = chance.pick(rooms);
    const created =
      today - Math.round(((POSTS - index) / POSTS) ** 2 * 800 * 24 * HOUR) - chance.number(60, HOUR);
    const title = words.title();
    const fields = { body: { name: 'body', value: words.body() } };
    const postId = database.run(
      `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, title, fields, words, created, active)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      room.id,
      chance.pick(room.folderIds),
      room.formId,
      room.type,
      chance.pick(room.memberIds),
      title,
      JSON.stringify(fields),
      searchable(title, fields, []),
      created,
      created,
    );

    let active = created;
    for (let reply = chance.number(-2, 6); reply > 0; reply--) {
      active = Math.min(active + chance.number(60, 5 * HOUR), today - reply);
      database.run(
        'INSERT INTO comments (post_id, member_id, body, created) VALUES (?, ?, ?, ?)',
        postId,
        chance.pick(room.memberIds),
        words.reply(),
        active,
      );
    }
    database.run('UPDATE posts SET active = ? WHERE id = ?', active, postId);

    const isRecent = index > POSTS - 60;
    for (const memberId of room.memberIds) {
      if (chance.happens(isRecent ? 0.4 : 0.97)) mark('read', memberId);
      if (chance.happens(0.04)) mark('like', memberId);
    }
    function mark(kind: string, memberId: number) {
      database.run('INSERT INTO post_marks VALUES (?, ?, ?, ?)', postId, memberId, kind, active);
    }
  }
}
