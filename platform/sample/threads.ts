/*
 * Writes comments in two ways: short random threads below ordinary posts, and one long counting
 * game. Both move forward in time from the post's creation without passing today, and both return
 * the time of the last comment, which the caller stores as the post's active time.
 */
import type { Database } from '../database';
import type { Chance } from './chance';
import type { Colleague, makeStories, Story } from './words';

const HOUR = 3600;

interface Thread {
  postId: number;
  authorId: number;
  created: number;
  today: number;
  colleagues: readonly Colleague[];
}

/**
 * A parentId of 0 makes a comment of the first level. The returned id serves as the parent of
 * replies.
 */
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

const THANKS = ['Thank you!', '👍', 'Perfect.', '😄'];

/** Adds comments with nested replies. Returns the time of the last one. */
export function addThread(
  database: Database,
  { postId, authorId, created, today, colleagues }: Thread,
  comments: readonly Story[],
  words: ReturnType<typeof makeStories>,
  chance: Chance,
) {
  let time = created;
  const say = (text: string, memberId: number, parentId: number) => {
    // Moves on by at most a fifth of the time left, so a thread never passes today: with 100
    // seconds left the next comment comes 20 seconds later at most.
    time += Math.min(chance.number(60, 5 * HOUR), Math.floor((today - time) / 5));
    const others = colleagues.filter(({ id }) => id !== memberId);
    return addComment(database, postId, parentId, memberId, words.comment(text, others, time), time);
  };
  // Zero is listed twice, so about two posts in seven stay without comments. The slice takes fewer
  // if the list is shorter.
  for (const { title, sentences } of chance.shuffle(comments).slice(0, chance.pick([0, 0, 1, 2, 3, 4, 5]))) {
    const speaker = somebodyElse(colleagues, authorId, chance);
    const commentId = say(title, speaker, 0);
    if (sentences.length === 0 || chance.happens(0.3)) continue;
    // Mostly the post's author answers, and never the person who has just spoken.
    const answerer = chance.happens(0.6) ? authorId : somebodyElse(colleagues, speaker, chance);
    const answerId = say(chance.pick(sentences), answerer, commentId);
    if (chance.happens(0.3)) say(chance.pick(THANKS), speaker, answerId);
  }
  return time;
}

/**
 * The list must contain at least one other person.
 */
function somebodyElse(colleagues: readonly Colleague[], memberId: number, chance: Chance) {
  return chance.pick(colleagues.filter(({ id }) => id !== memberId)).id;
}

const REMARKS = [
  'You skipped one!',
  'Halfway to the next cake ☕',
  'I only came for the numbers, and now I have read everything. What a lovely way to spend a night shift.',
  'Who is faster than the ferry?',
  'Somebody on the Sandpiper has just shouted this one across the water.',
];

/** A long thread of a thousand comments, in which everybody takes part. */
export function countToThousand(database: Database, thread: Thread, chance: Chance) {
  const { postId, authorId, created, today, colleagues } = thread;
  // Leaves the last hour free. For a post nine days old this is (777600 - 3600) / 1000 = 774
  // seconds between comments.
  const step = Math.floor((today - created - HOUR) / 1000);
  let number = 0;
  let last = 0;
  let memberId = authorId;
  for (let index = 1; index <= 1000; index++) {
    // The first comment is always a number, because a remark needs one to reply to.
    const isRemark = last > 0 && chance.happens(0.12);
    if (!isRemark) number += 1;
    const body = isRemark ? chance.pick(REMARKS) : `${number}${number % 100 === 0 ? ' 🎉🎉🎉' : ''}`;
    const parentId = isRemark ? last : 0;
    // Excludes the previous writer, so nobody comments twice in a row. The first comment comes
    // from somebody other than the post's author.
    memberId = somebodyElse(colleagues, memberId, chance);
    const id = addComment(database, postId, parentId, memberId, `<p>${body}</p>`, created + index * step);
    // About half of the remarks become the next parent, so a following remark can nest below them.
    // Numbers stay on the first level.
    if (!isRemark || chance.happens(0.5)) last = id;
  }
  return created + 1000 * step;
}
