import type { Database } from '../database';
import type { Chance } from './chance';
import type { Colleague, wordsBy } from './words';

const HOUR = 3600;

interface Thread {
  postId: number;
  created: number;
  today: number;
  colleagues: readonly Colleague[];
}

function addComment(
  database: Database,
  postId: number,
  parentId: number,
  memberId: number,
  body: string,
  time: number,
) {
  return database.run(
    'INSERT INTO comments (post_id, parent_id, member_id, body, created) VALUES (?, ?, ?, ?, ?)',
    postId,
    parentId,
    memberId,
    body,
    time,
  );
}

/** Some comments, with answers to them and answers to those; tells when the last of them was written. */
export function addThread(
  database: Database,
  { postId, created, today, colleagues }: Thread,
  words: ReturnType<typeof wordsBy>,
  chance: Chance,
) {
  const written: number[] = [];
  let time = created;
  for (let left = chance.number(-2, 7); left > 0; left--) {
    time = Math.min(time + chance.number(60, 5 * HOUR), today - left);
    const parentId = written.length > 0 && chance.happens(0.45) ? chance.pick(written.slice(-3)) : 0;
    const body = words.comment(colleagues, parentId !== 0);
    written.push(addComment(database, postId, parentId, chance.pick(colleagues).id, body, time));
  }
  return time;
}

const REMARKS = [
  'You skipped one!',
  'Halfway to the next cake ☕',
  'I only came for the numbers, and now I have read everything. What a lovely way to spend a night shift.',
  'Who is faster than the ferry?',
  'Somebody on the Sandpiper has just shouted this one across the water.',
];

/** A game that everybody joined: it takes a thousand comments. */
export function countToThousand(database: Database, thread: Thread, chance: Chance) {
  const { postId, created, today, colleagues } = thread;
  const step = Math.floor((today - created - HOUR) / 1000);
  let number = 0;
  let last = 0;
  for (let place = 1; place <= 1000; place++) {
    const isRemark = last > 0 && chance.happens(0.12);
    if (!isRemark) number += 1;
    const body = isRemark ? chance.pick(REMARKS) : `${number}${number % 100 === 0 ? ' 🎉🎉🎉' : ''}`;
    const parentId = isRemark ? last : 0;
    const id = addComment(
      database,
      postId,
      parentId,
      chance.pick(colleagues).id,
      `<p>${body}</p>`,
      created + place * step,
    );
    if (!isRemark || chance.happens(0.5)) last = id;
  }
  return created + 1000 * step;
}
