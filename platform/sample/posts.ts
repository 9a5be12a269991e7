import type { Database } from '../database';
import { escapeHtml, searchable } from '../domains/posts/content';
import type { PostMark } from '../domains/posts/tables';
import type { Chance } from './chance';
import { fieldsFor } from './fields';
import { addFile, PICTURES } from './files';
import type { SampleRoom } from './rooms';
import { addThread } from './threads';
import { type Colleague, readStories, type Story, type Text, wordsBy } from './words';

const HOUR = 3600;
const DAY = 24 * HOUR;

interface Plan {
  room: SampleRoom;
  folder: SampleRoom['folders'][number];
  story: Story;
  /** The place of the story in its room, from 1. */
  lesson: number;
}

/** Fills the rooms with two years of posts, denser towards today, most of them read and answered. */
export function addPosts(database: Database, rooms: SampleRoom[], chance: Chance, today: number) {
  const words = wordsBy(chance);
  const members = new Map(
    database
      .all<Colleague>('SELECT id, alias, display_name AS name FROM members')
      .map((one) => [one.id, one]),
  );
  const plans = planPosts(rooms, chance);
  plans.forEach(({ room, folder, story, lesson }, index) => {
    const age = ((plans.length - index) / plans.length) ** 2 * 800 * DAY;
    const created = today - Math.round(age) - chance.number(60, HOUR);
    const colleagues = room.memberIds.map((id) => members.get(id) as Colleague);
    const author = chance.pick(colleagues);
    const text = words.tell(story, colleagues);
    const fields = fieldsFor(
      folder.form,
      { text, author, colleagues, created, today, lesson, room: room.name },
      chance,
    );
    const postId = addPost(database, { text, fields, folder, roomId: room.id, authorId: author.id, created });
    addFiles(database, { postId, memberId: author.id, created }, room, folder.form, chance);
    const active = addThread(database, { postId, created, today, colleagues }, words, chance);
    if (active > created) database.run('UPDATE posts SET active = ? WHERE id = ?', active, postId);
    if (chance.happens(0.02)) database.run('UPDATE posts SET archived = 1 WHERE id = ?', postId);

    mark(database, postId, 'follow', author.id, created);
  });
  addReaders(database, today);
}

/** Who has read and liked what. A hundred thousand rows are made by the database itself, in no time. */
function addReaders(database: Database, today: number) {
  // Falls as by chance, but the same way every time.
  const dice = (salt: number) =>
    `(posts.id * 7919 + room_members.member_id * 104729 + posts.id % 13 * ${salt}) % 100`;
  const everybody = 'FROM posts JOIN room_members ON room_members.room_id = posts.room_id';
  database.run(
    `INSERT INTO post_marks SELECT posts.id, room_members.member_id, 'read', active ${everybody}
     WHERE ${dice(31)} < CASE WHEN posts.created > ? THEN 40 ELSE 97 END`,
    today - 4 * DAY,
  );
  database.run(
    `INSERT INTO post_marks SELECT posts.id, room_members.member_id, 'like', active ${everybody}
     WHERE ${dice(57)} < 4`,
  );
}

function planPosts(rooms: SampleRoom[], chance: Chance): Plan[] {
  const stories = readStories();
  const plans = rooms.flatMap((room) => {
    const told = stories[room.name] ?? [];
    return Array.from({ length: room.posts ?? told.length }, (_, index): Plan => {
      const story = room.posts ? chance.pick(told) : (told[index] as Story);
      const folder = chance.pick(room.folders.filter(({ form }) => form !== 'Training Course'));
      return { room, folder, story, lesson: index + 1 };
    });
  });
  return plans
    .map((plan) => ({ plan, place: chance.number(0, 1e6) }))
    .sort((a, b) => a.place - b.place)
    .map(({ plan }) => plan);
}

interface SamplePost {
  text: Pick<Text, 'mentions' | 'tags' | 'title'>;
  fields: Record<string, unknown>;
  folder: Pick<SampleRoom['folders'][number], 'formId' | 'type'> & { id: number | null };
  roomId: number | null;
  authorId: number;
  created: number;
}

export function addPost(database: Database, { text, fields, folder, roomId, authorId, created }: SamplePost) {
  const entries = Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, { name, value }]),
  );
  const title = escapeHtml(text.title);
  return database.run(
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
}

export function mark(database: Database, postId: number, kind: PostMark, memberId: number, time: number) {
  database.run('INSERT OR REPLACE INTO post_marks VALUES (?, ?, ?, ?)', postId, memberId, kind, time);
}

type Place = Parameters<typeof addFile>[2];

/** Photos here and there, and the material that some kinds of posts are made for. */
function addFiles(database: Database, place: Place, room: SampleRoom, form: string, chance: Chance) {
  if (room.name === 'Photo Wall' || chance.happens(0.08)) {
    const cover = addFile(database, chance.pick(PICTURES), { ...place, note: 'Taken this morning' });
    database.run('UPDATE posts SET cover_id = ? WHERE id = ?', cover, place.postId);
  }
  if (form === 'Training Lesson') {
    const material = chance.happens(0.5) ? 'crossing.webm' : 'boarding-plan.pdf';
    addFile(database, material, { ...place, field: 'training_material', isRequired: true });
  }
  if (form === 'Policy') addFile(database, 'house-rules.pdf', { ...place, field: 'attachments' });
  if (form === 'Video') addFile(database, 'crossing.webm', { ...place, field: 'video' });
  if (form === 'Sales Presentation') addFile(database, 'boarding-plan.pdf', { ...place, field: 'brochures' });
}
