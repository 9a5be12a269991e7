/*
 * Checks who is notified of a post, against a real database in memory. Each test starts with four
 * members, a public and a private room and one folder in each. `publish` only inserts a post,
 * `notifyOfPost` is then called by the test, and `heard` reads the resulting notifications.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Context } from '../../context';
import { type Database, openDatabase } from '../../database';
import { Events } from '../../events';
import type { Member } from '../members/tables';
import type { Post } from '../posts/tables';
import { notifyOfPost } from './hearers';

const [ANA, BEN, CLEO, DAN] = [1, 2, 3, 4];
const PRIVATE_ROOM = 2;

let database: Database;
let context: Context;

beforeEach(() => {
  ({ database } = openDatabase(':memory:'));
  for (const [id, name] of [
    [ANA, 'ana'],
    [BEN, 'ben'],
    [CLEO, 'cleo'],
    [DAN, 'dan'],
  ] as const) {
    database.run(
      "INSERT INTO members (id, username, email, password, display_name, alias) VALUES (?, ?, ?, '', ?, ?)",
      id,
      name,
      `${name}@example.org`,
      name,
      name,
    );
  }
  database.run("INSERT INTO forms (id, name, type) VALUES (1, 'Discussion', 'discussion')");
  // Room and folder share their id, which lets `publish` use one number for both.
  for (const [room, isPrivate] of [
    [1, 0],
    [PRIVATE_ROOM, 1],
  ] as const) {
    database.run('INSERT INTO rooms (id, name, is_private) VALUES (?, ?, ?)', room, 'Room', isPrivate);
    database.run(
      "INSERT INTO folders (id, room_id, name, form_id, form_type) VALUES (?, ?, '', 1, '')",
      room,
      room,
    );
    // Dan is in neither room: he can be told about posts in the public one, but not about those in
    // the private one.
    for (const member of [ANA, BEN, CLEO]) {
      database.run('INSERT INTO room_members (room_id, member_id) VALUES (?, ?)', room, member);
    }
  }
  const asker = database.one<Member>('SELECT * FROM members WHERE id = ?', ANA) as Member;
  // Only what these tests need is filled in, hence the cast. Ana is the asker and also the author
  // of the posts.
  context = { database, asker, events: new Events(), address: 'http://app.example' } as Context;
});

function publish({ room = 1, body = '', tags = [] as string[] }) {
  const id = database.run(
    `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, title, fields, words, tags, created, active)
     VALUES (?, ?, 1, 'discussion', ?, 'Life jackets', ?, 'life jackets', ?, 0, 0)`,
    room,
    room,
    ANA,
    JSON.stringify({ body: { name: 'body', value: body } }),
    JSON.stringify(tags),
  );
  return database.one<Post>('SELECT * FROM posts WHERE id = ?', id) as Post;
}

const heard = () =>
  database
    .all<{ member_id: number; kind: string }>('SELECT member_id, kind FROM notifications ORDER BY member_id')
    .map(({ member_id, kind }) => [member_id, kind]);

test.each([
  ['a mention', { body: '<p>Ask @ben or mail dan@cleo.example</p>' }, '', [[BEN, 'mentioned']]],
  ['a mention where the member may not look', { room: PRIVATE_ROOM, body: '@dan' }, '', []],
  ['a followed author', {}, `INSERT INTO member_follows VALUES (${DAN}, ${ANA})`, [[DAN, 'following_user']]],
  [
    'a followed hashtag',
    { tags: ['safety'] },
    `INSERT INTO hashtag_follows VALUES (${CLEO}, 'safety')`,
    [[CLEO, 'hashtag']],
  ],
  [
    'a followed folder',
    {},
    `INSERT INTO folder_followers VALUES (1, ${BEN}), (1, ${ANA})`,
    [[BEN, 'subscribed_loop']],
  ],
  [
    'a followed search',
    {},
    `INSERT INTO saved_searches (member_id, name, search_value, created) VALUES (${BEN}, '', 'q=jacket', 0), (${CLEO}, '', 'q=galley', 0)`,
    [[BEN, 'subscribed_search']],
  ],
])('%s is told to those whom it concerns', (_what, post, following, expected) => {
  if (following) database.run(following);
  notifyOfPost(context, publish(post));
  expect(heard()).toEqual(expected);
});

test('members hear in the ways that they have left on, and nobody twice of a change', () => {
  // Ben has turned off both ways for mentions and gets no notification at all. Cleo has turned off
  // only mails, so she is notified without one, and Dan gets both.
  database.run(
    `INSERT INTO muted_notifications VALUES (${BEN}, 'mentions', 'email'), (${BEN}, 'mentions', 'push'),
       (${CLEO}, 'global', 'email')`,
  );
  const post = publish({ body: '@ben @cleo @dan' });
  notifyOfPost(context, post);
  expect(heard()).toEqual([
    [CLEO, 'mentioned'],
    [DAN, 'mentioned'],
  ]);
  const mails = () =>
    database.all<{ recipient: string }>('SELECT recipient FROM mails').map(({ recipient }) => recipient);
  expect(mails()).toEqual(['dan@example.org']);
  // The same post again, now as a change: those mentioned have already heard of it, so no second
  // mail goes out.
  notifyOfPost(context, post, 'standard', false);
  expect(mails()).toHaveLength(1);
  // A silent post adds nothing to the two earlier notifications.
  notifyOfPost(context, publish({ body: '@dan' }), 'silent');
  expect(heard()).toHaveLength(2);
});
