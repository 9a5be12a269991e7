/*
 * Plans the posts of all rooms, sorts them from old to new and writes them one by one with their
 * files and comments. A post's row comes first, because its files, comments and marks refer to its
 * id. Tickets are closed and readers added after the loop, once these posts have their final
 * active times. Other parts of the sample write their posts and marks through addPost and mark as
 * well.
 */
import type { Database } from '../database';
import { escapeHtml, searchable } from '../domains/posts/content';
import type { PostMark } from '../domains/posts/tables';
import type { Chance } from './chance';
import { fieldsFor } from './fields';
import { addFile } from './files';
import type { SampleRoom } from './rooms';
import { addThread } from './threads';
import { type Colleague, makeStories, readStories, type Story, type Text } from './words';

const HOUR = 3600;
const DAY = 24 * HOUR;

interface Plan {
  room: SampleRoom;
  folder: SampleRoom['folders'][number];
  story: Story;
  /** The story's position in its room, from 1. */
  lesson: number;
  /** When the post is published: 0 is two years ago, 1 is today. */
  moment: number;
}

/** Fills the rooms with two years of posts, more of them recent, most of them with readers and comments. */
export function addPosts(database: Database, rooms: SampleRoom[], chance: Chance, today: number) {
  const words = makeStories(chance);
  const members = new Map(
    database
      .all<Colleague>("SELECT id, alias, display_name AS name FROM members WHERE alias != 'support'")
      .map((one) => [one.id, one]),
  );
  const comments = readStories('comments.txt');
  for (const { room, folder, story, lesson, moment } of planPosts(rooms, chance)) {
    // The exponent crowds the posts towards today: moment 0 lies 800 days back, but 0.5 only about
    // 283 days instead of 400. The extra minute to an hour keeps even the newest post before
    // today.
    const created = today - Math.round((1 - moment) ** 1.5 * 800 * DAY) - chance.number(60, HOUR);
    // Ids missing from the map, such as the support account's, drop out here. The order of
    // memberIds is kept, and the slice below relies on it.
    const colleagues = room.memberIds.flatMap((id) => members.get(id) ?? []);
    // The members listed for signing in write a little more, so that they get notifications.
    const author = chance.pick(chance.happens(0.15) ? colleagues.slice(0, 3) : colleagues);
    const others = colleagues.filter(({ id }) => id !== author.id);
    const text = words.tell(story, others, created);
    const fields = fieldsFor(
      folder.form,
      { text, author, colleagues, created, today, lesson, room: room.name },
      chance,
    );
    const postId = addPost(database, { text, fields, folder, roomId: room.id, authorId: author.id, created });
    addFiles(database, { postId, memberId: author.id, created }, story, folder.form, chance);
    const thread = { postId, authorId: author.id, created, today, colleagues };
    const active = addThread(
      database,
      thread,
      comments[room.name] ?? comments[folder.type] ?? [],
      words,
      chance,
    );
    // addThread returns created when it wrote no comment, and addPost has already stored that
    // value as active.
    if (active > created) database.run('UPDATE posts SET active = ? WHERE id = ?', active, postId);
    if (chance.happens(0.02)) database.run('UPDATE posts SET archived = 1 WHERE id = ?', postId);
  }
  // Takes the time of the last comment, so it has to wait until the loop has set active. The path
  // matches the entries that addPost stores: the field's name, then value.
  database.run("UPDATE posts SET closed = active WHERE fields ->> '$.ticket_status.value' = 'Closed'");
  addReaders(database, today);
}

/** Adds views and likes: about a hundred thousand rows, which SQL inserts quickly. */
function addReaders(database: Database, today: number) {
  // Pseudo-random, but the same on every run.
  const dice = (salt: number) =>
    `(posts.id * 7919 + room_members.member_id * 104729 + posts.id % 13 * ${salt}) % 100`;
  // Gives one row for every pair of a post and a member of its room, the author included.
  const everybody = 'FROM posts JOIN room_members ON room_members.room_id = posts.room_id';
  // The dice give 0 to 99, so about 40 percent have read a post of the last four days and 97
  // percent an older one. Post 1 and member 2 give 7919 + 209458 + 31 = 217408, thus 8, which
  // counts as read in both cases.
  database.run(
    `INSERT INTO post_marks SELECT posts.id, room_members.member_id, 'read', active ${everybody}
     WHERE ${dice(31)} < CASE WHEN posts.created > ? THEN 40 ELSE 97 END`,
    today - 4 * DAY,
  );
  // With the salt 57, post 1 and member 2 give 34 and therefore no like. For post ids divisible by
  // 13 the salt drops out, and both statements see the same number.
  database.run(
    `INSERT INTO post_marks SELECT posts.id, room_members.member_id, 'like', active ${everybody}
     WHERE ${dice(57)} < 4`,
  );
}

/** Repeats the stories of each room in turn until there are enough posts. */
function planPosts(rooms: SampleRoom[], chance: Chance): Plan[] {
  const stories = readStories('stories.txt');
  const plans = rooms.flatMap((room) => {
    const told = stories[room.name] ?? [];
    // A room with a fixed number of posts needs at least one story, because index % 0 would find
    // none.
    const total = room.posts ?? told.length;
    // Lessons and policies are older than other posts.
    const end = room.posts ? 1 : 0.8;
    return Array.from({ length: total }, (_, index) => {
      const story = told[index % told.length] as Story;
      // With 48 posts, index 24 and a draw of 50 this is 24.5 / 48, about 0.51. The draw shifts a
      // post by less than one place, so the stories of a room stay in order. An end of 0.8 leaves
      // even the newest post more than 71 days old.
      const moment = ((index + chance.number(0, 99) / 100) / total) * end;
      return { room, folder: folderFor(story, room, chance), story, lesson: index + 1, moment };
    });
  });
  // Post ids then rise roughly with time across all rooms, though the random minutes in addPosts
  // can still swap close neighbours.
  return plans.sort((a, b) => a.moment - b.moment);
}

/**
 * Training Course folders are left out because addSpecialPosts writes the course itself and counts
 * the room's other posts as its lessons. At least one other folder has to remain to pick from.
 */
function folderFor({ title }: Story, { folders }: SampleRoom, chance: Chance) {
  const questions = folders.find(({ name }) => name === 'Questions');
  if (questions && title.includes('?')) return questions;
  return chance.pick(folders.filter((folder) => folder !== questions && folder.form !== 'Training Course'));
}

interface SamplePost {
  text: Pick<Text, 'mentions' | 'tags' | 'title'>;
  fields: Record<string, unknown>;
  /**
   * The id is null for a post outside of rooms, such as a private message; the form is needed even
   * then.
   */
  folder: Pick<SampleRoom['folders'][number], 'formId' | 'type'> & { id: number | null };
  roomId: number | null;
  authorId: number;
  created: number;
}

export function addPost(database: Database, { text, fields, folder, roomId, authorId, created }: SamplePost) {
  // Undefined values have to go before the wrapping: JSON would drop the value but keep an entry
  // with only a name. Null and false stay.
  const entries = Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, { name, value }]),
  );
  const title = escapeHtml(text.title);
  const postId = database.run(
    `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, title, fields, words, tags, mentions, created,
       active) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    roomId,
    folder.id,
    folder.formId,
    folder.type,
    authorId,
    title,
    JSON.stringify(entries),
    searchable(title, entries, text.tags),
    JSON.stringify(text.tags),
    JSON.stringify(text.mentions),
    created,
    created,
  );
  mark(database, postId, 'follow', authorId, created);
  return postId;
}

/**
 * A mark that clashes with an existing one under a unique key replaces it, time included, instead
 * of failing. There is no column list, so the values must follow the column order of the table.
 */
export function mark(database: Database, postId: number, kind: PostMark, memberId: number, time: number) {
  database.run('INSERT OR REPLACE INTO post_marks VALUES (?, ?, ?, ?)', postId, memberId, kind, time);
}

type AttachmentTarget = Parameters<typeof addFile>[2] & { postId: number };

/** Adds the story's picture and the files that some types of posts need. */
function addFiles(
  database: Database,
  target: AttachmentTarget,
  { picture }: Story,
  form: string,
  chance: Chance,
) {
  if (picture) {
    const cover = addFile(database, picture.file, { ...target, note: picture.note });
    database.run('UPDATE posts SET cover_id = ? WHERE id = ?', cover, target.postId);
  }
  if (form === 'Training Lesson') {
    const material = chance.happens(0.5) ? 'crossing.webm' : 'boarding-plan.pdf';
    addFile(database, material, { ...target, field: 'training_material', isRequired: true });
  }
  if (form === 'Policy') addFile(database, 'house-rules.pdf', { ...target, field: 'attachments' });
  if (form === 'Video') addFile(database, 'crossing.webm', { ...target, field: 'video' });
  if (form === 'Sales Presentation')
    addFile(database, 'boarding-plan.pdf', { ...target, field: 'brochures' });
}
