/*
 * Writes the posts that the random filling cannot produce, and gives them their state with marks
 * or an update after addPost. It needs the rooms and must run after addPosts, because it counts
 * the lessons already written and highlights the latest posts. The first three members by id play
 * the leading parts.
 */
import type { Database } from '../database';
import type { Chance } from './chance';
import { lessonId } from './fields';
import type { addForms, FormName } from './forms';
import { addPost, mark } from './posts';
import { isThorough } from './responses';
import type { SampleRoom } from './rooms';
import { countToThousand } from './threads';
import type { Colleague } from './words';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Posts that need special states: drafts, pending, private and highlighted ones. */
export function addSpecialPosts(
  database: Database,
  rooms: SampleRoom[],
  forms: ReturnType<typeof addForms>,
  chance: Chance,
  today: number,
) {
  const members = database.all<Colleague>('SELECT id, alias, display_name AS name FROM members ORDER BY id');
  const [ines, tomas, greta] = members as [Colleague, Colleague, Colleague];

  // Writes one post, with its age in seconds. It takes the room's folder for the form, or else its
  // first folder. A name that matches no room, such as the empty one of private messages, gives a
  // post without room and folder, which then takes its form directly from forms.
  const write = (roomName: string, form: FormName, authorId: number, post: SpecialPost, age: number) => {
    const room = rooms.find(({ name }) => name === roomName);
    const folder = room?.folders.find((one) => one.form === form) ?? room?.folders[0];
    return addPost(database, {
      text: { title: post.title, tags: [], mentions: [] },
      fields: { body: `<p>${post.body}</p>`, ...post.fields },
      folder: folder ?? { id: null, formId: forms[form].id, type: forms[form].type },
      roomId: room?.id ?? null,
      authorId,
      created: today - age,
    });
  };

  for (const room of rooms.filter(({ folders }) => folders.some(({ form }) => form === 'Training Course'))) {
    // Has to be counted before the course is written, or the course would count as one of its own
    // lessons.
    const lessons = database.one<{ total: number }>(
      'SELECT count(*) AS total FROM posts WHERE room_id = ?',
      room.id,
    );
    // Repeats the numbering of planPosts, which starts at 1 in each room: seven posts give the ids
    // of lessons 1 to 7.
    const prereq_ids = Array.from({ length: lessons?.total ?? 0 }, (_, index) =>
      lessonId(room.name, index + 1),
    );
    // An empty viewer_input is still not null, which is enough for addResponses to consider the
    // course. No seats are set in it, so the answers have no limit.
    const courseId = write(
      room.name,
      'Training Course',
      greta.id,
      { ...COURSE, fields: { prereq_ids, viewer_input: {} } },
      90 * DAY,
    );
    // addResponses only looks at members with a read mark. Marking just the thorough ones keeps
    // everybody else from completing the course. The 60 days place the reading after the last
    // lesson, which is more than 71 days old.
    for (const memberId of room.memberIds.filter(isThorough)) {
      mark(database, courseId, 'read', memberId, today - 60 * DAY);
    }
  }

  const gameId = write('New Here?', 'Discussion', tomas.id, GAME, 9 * DAY);
  // The created time has to equal that of the post, since the times of all comments are counted
  // from it.
  const thread = {
    postId: gameId,
    authorId: tomas.id,
    created: today - 9 * DAY,
    today,
    colleagues: members.slice(0, 40),
  };
  database.run('UPDATE posts SET active = ? WHERE id = ?', countToThousand(database, thread, chance), gameId);

  MESSAGES.forEach((message, index) => {
    // Even places go from Greta to Ines, odd ones from Ines to Tomas. The order of MESSAGES
    // therefore matters: the surprise for Greta stands at place 3 and never reaches her.
    const [author, reader] = index % 2 ? [ines, tomas] : [greta, ines];
    const postId = write('', 'Private Message', author.id, message, (index + 1) * 5 * HOUR);
    // addPost lets only the author follow, so the reader needs both marks here.
    mark(database, postId, 'recipient', reader.id, today);
    mark(database, postId, 'follow', reader.id, today);
  });

  for (const draft of DRAFTS) {
    const postId = write('Ideas & Improvements', 'Discussion', ines.id, draft, 2 * DAY);
    database.run('UPDATE posts SET draft = 1 WHERE id = ?', postId);
  }

  // Falls back to Ines if there is no external member.
  const partner = database.one<{ id: number }>('SELECT id FROM members WHERE external') ?? ines;
  const waitingId = write('Ideas & Improvements', 'Discussion', partner.id, WAITING, DAY);
  database.run('UPDATE posts SET pending = 1 WHERE id = ?', waitingId);

  // The join leaves out private messages, as they have no room.
  const recent = database.all<{ id: number }>(
    `SELECT posts.id FROM posts JOIN rooms ON rooms.id = room_id
     WHERE NOT is_private AND NOT archived ORDER BY created DESC LIMIT 24`,
  );
  recent.forEach(({ id }, postIndex) => {
    // Among 24 posts, the places 0, 5, 10, 15 and 20 are featured and 1, 5, 9, 13, 17 and 21
    // bookmarked, so the post at place 5 is both.
    if (postIndex % 5 === 0) database.run('UPDATE posts SET featured = 1 WHERE id = ?', id);
    if (postIndex % 4 === 1)
      for (const { id: memberId } of [ines, tomas, greta]) mark(database, id, 'bookmark', memberId, today);
  });
}

interface SpecialPost {
  title: string;
  /**
   * Put between paragraph tags without escaping, so special characters have to be written as HTML.
   * The title is escaped by addPost.
   */
  body: string;
  fields?: Record<string, unknown>;
}

const COURSE: SpecialPost = {
  title: 'Your certificate',
  body: 'When you have been through all lessons, tick this one off and collect your badge at the ticket office.',
};

const GAME: SpecialPost = {
  title: 'Let’s count to 1,000 before the season opens ⛵',
  body: 'One number each, and nobody counts twice in a row. I start. The thousandth comment wins a week of free soup.',
};

const MESSAGES: SpecialPost[] = [
  {
    title: 'Your training days',
    body: 'You still have three left this year. Shall we find a date together?',
  },
  { title: 'RE: The early boat', body: 'I can take it if you take my Sunday. Deal?' },
  { title: 'Thank you', body: 'The guests of room 7 wrote about you. I have put the letter on your desk.' },
  { title: 'Surprise for Greta 🎂', body: 'Canteen, Thursday, half past two. Not a word to her!' },
];

const DRAFTS: SpecialPost[] = [
  {
    title: 'A ramp for suitcases',
    body: 'The steps at the south pier are the loudest place on the coast. What if',
  },
  { title: '', body: 'Two things that I noticed on the night ferry:' },
];

const WAITING: SpecialPost = {
  title: 'Could our drivers use the canteen?',
  body: 'They wait up to an hour for the boat. We would pay for the meals, of course.',
};
