import type { Database } from '../database';
import type { Presence } from '../domains/members/presence';
import { SAMPLE_SIGN_INS } from './people';

const MINUTE = 60_000;

/** Every third colleague has the app open, so that whoever tries it out isn't alone. */
export function keepOnline(database: Database, presence: Presence) {
  const colleagues = database
    .all<{ id: number; username: string }>('SELECT id, username FROM members WHERE id % 3 = 2')
    // These come and go as somebody signs in as them.
    .filter(({ username }) => !SAMPLE_SIGN_INS.some((member) => member.username === username));
  const checkIn = () => {
    for (const { id } of colleagues) presence.checkIn(id);
  };
  checkIn();
  setInterval(checkIn, MINUTE).unref();
}
