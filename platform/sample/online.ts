import type { Database } from '../database';
import type { Presence } from '../domains/members/presence';
import { SAMPLE_SIGN_INS } from './people';

const MINUTE = 60_000;

/** Shows every third colleague as online, so that a developer who tries the app isn't alone. */
export function keepOnline(database: Database, presence: Presence) {
  const colleagues = database
    .all<{ id: number; username: string }>('SELECT id, username FROM members WHERE id % 3 = 2')
    // The members listed for signing in are online only when somebody is signed in as them.
    .filter(({ username }) => !SAMPLE_SIGN_INS.some((member) => member.username === username));
  const checkIn = () => {
    for (const { id } of colleagues) presence.checkIn(id);
  };
  checkIn();
  setInterval(checkIn, MINUTE).unref();
}
