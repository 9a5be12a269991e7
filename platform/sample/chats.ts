/*
 * Creates the sample chats and fills them with short scripted conversations. `addChats` inserts
 * the rooms and their members and returns what `addTalk` needs, so it has to run first. `addTalk`
 * deals out the scripted talks in random order, gives each line a sender and a time, and finally
 * sets how far each member has read. Times are in seconds. Senders and times come from the
 * `Chance` that is passed in, while the message uuids differ on every run.
 */
import { randomUUID } from 'node:crypto';
import type { Database } from '../database';
import type { Chance } from './chance';
import { addFile } from './files';

const MINUTE = 60;
const DAY = 24 * 60 * MINUTE;

interface Chat {
  name: string;
  /** The members, by their place in the list of people. The first one has started a group chat. */
  places: number[];
  /** How many conversations the chat contains. */
  talks: number;
}

/**
 * A chat without a name becomes a direct message, which is stored with the ids of its members as
 * `pair` instead.
 */
const CHATS: Chat[] = [
  { name: 'Night Ferry Crew', places: [1, 0, 5, 9, 12], talks: 90 },
  { name: 'Birthday Cake', places: [0, 2, 7], talks: 4 },
  { name: '', places: [0, 1], talks: 24 },
  { name: '', places: [0, 4], talks: 3 },
  { name: '', places: [1, 2], talks: 6 },
];

/** Each conversation is between two members. Lines with "> " are the second one's; a name in brackets is a file. */
const TALKS = `
Is anybody on the 22:40 tonight?
> Me. Bring a thermos, the machine is on strike again.
On it. Tea or coffee?
> Yes.

Fog from the north, we may leave ten minutes late.
[fog.jpg]
> I can see the lighthouse, but only because I know where it is.
Then you see more than the radar 😄

Who has the key of the stores?
> It hangs behind the door. The other door.
Found it. Thank you!

Can you swap Thursday with me? My sister is coming to town.
> Sure, if you take my Sunday morning.
Sunday it is. <b>Thank you!</b>
> I’ll tell the office.

The new boarding plan is here. Please have a look before Monday.
[boarding-plan.pdf]
> Gate two opens before gate one now?
Yes, until the ramp is repaired.
> Good to know. I’ll put a note on the board.

Has anybody seen a blue jacket?
> Size M, with a biscuit in the pocket?
That’s the one!
> The jacket is here. About the biscuit I can’t say anything.

Three coaches instead of two tomorrow.
> How many people?
About 140, and two dogs.
> I’ll open the upper deck.

What a morning.
[harbour-morning.jpg]
> And I was asleep. Typical.

Short list for tonight:<ul><li>check the life jackets on deck 2</li><li>new bulbs for the gangway</li><li>feed Bollard</li></ul>
> The cat was first in line. Done.
> The bulbs come tomorrow.

Is the coffee machine working again?
> It makes a sound.
A good sound?
> A sound.

The crossing was like a mirror today.
[crossing.webm]
> Can we order that for the weekend too?

Last ferry is full, please send people to the 06:15.
> Will do. There is still room at the Gull’s Rest.
Perfect.

See you at the pier at six?
> Six. I’ll bring the cake, so don’t be late.
I have never been early for anything else.
`;

export function addChats(database: Database, memberIds: number[]) {
  return CHATS.map(({ name, places, talks }) => {
    // `memberIds` needs at least 13 entries, because the highest place is 12. The cast would hide
    // a missing one from the type checker.
    const members = places.map((index) => memberIds[index] as number);
    const id = database.run(
      'INSERT INTO rooms (name, type, pair, is_private) VALUES (?, ?, ?, 1)',
      name,
      name ? 'chat' : 'directMessage',
      name ? null : members.join('-'),
    );
    // Only the first member of a named chat becomes its admin. Direct messages have none.
    members.forEach((memberId, index) => {
      database.run(
        'INSERT INTO room_members (room_id, member_id, is_admin, in_homefeed) VALUES (?, ?, ?, 0)',
        id,
        memberId,
        name && index === 0 ? 1 : 0,
      );
    });
    return { id, members, talks };
  });
}

/** Fills the chats with conversations of the last weeks. The newest ones of some chats are unread. */
export function addTalk(
  database: Database,
  chats: ReturnType<typeof addChats>,
  chance: Chance,
  today: number,
) {
  // Blank lines separate the talks. Without `trim`, the first talk would begin with an empty line
  // and the last would end with one.
  const talks = TALKS.trim()
    .split('\n\n')
    .map((talk) => talk.split('\n'));
  for (const { id: roomId, members, talks: total } of chats) {
    // Strings together as many shuffled copies of the script as needed. For 90 conversations from
    // 13 talks, seven copies give 91, and the last one is cut off.
    const order = Array.from({ length: Math.ceil(total / talks.length) }, () => chance.shuffle(talks)).flat();
    order.slice(0, total).forEach((talk, index) => {
      // Conversations are 14.4 hours apart and shift by at most 6, so they stay in order and end
      // before `today`. With 90 of them, the first starts from a point 54 days back.
      let time = today - Math.round((total - index) * 0.6 * DAY) + chance.number(0, DAY / 4);
      // Two different members of the room hold the conversation, even in a larger group. The
      // defaults only satisfy the type checker, as each chat has at least two members.
      const [one = 0, other = 0] = chance.shuffle(members);
      for (const line of talk) {
        time += chance.number(10, 4 * MINUTE);
        addLine(database, { roomId, memberId: line.startsWith('> ') ? other : one, time, line });
      }
    });
    // Runs after the messages, because the marks derive from the newest id in the room. Members
    // with an even id are marked up to that message, those with an odd id two ids lower.
    database.run(
      `INSERT INTO chat_marks SELECT room_id, member_id,
         (SELECT max(id) - (room_members.member_id % 2) * 2 FROM chat_messages WHERE room_id = room_members.room_id)
       FROM room_members WHERE room_id = ?`,
      roomId,
    );
  }
}

interface Line {
  roomId: number;
  memberId: number;
  time: number;
  line: string;
}

/**
 * A line that consists of a name in brackets becomes a message with empty content and an
 * attachment. The message is inserted first, because the file refers to its id. Other lines lose
 * their "> " and keep the markup they contain.
 */
function addLine(database: Database, { roomId, memberId, time, line }: Line) {
  const file = /^\[(.+)\]$/.exec(line)?.[1];
  const messageId = database.run(
    'INSERT INTO chat_messages (room_id, member_id, uuid, content, created) VALUES (?, ?, ?, ?, ?)',
    roomId,
    memberId,
    randomUUID(),
    file ? '' : `<p>${line.replace(/^> /, '')}</p>`,
    time,
  );
  if (file) addFile(database, file, { messageId, memberId, created: time });
}
