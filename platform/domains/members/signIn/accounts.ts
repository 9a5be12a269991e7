import type { Database } from '../../../database';
import { hashPassword } from '../sessions';

const SHORTEST_PASSWORD = 8;

/** What speaks against a new password, as a sentence for the member. */
export function passwordProblem(password = '', repeated = password) {
  if (password !== repeated) return 'The passwords don’t match.';
  if (password.length < SHORTEST_PASSWORD) {
    return `Choose a password with at least ${SHORTEST_PASSWORD} characters.`;
  }
  return undefined;
}

/** Makes an account for somebody who signs up; newcomers start in every open room. */
export function addNewcomer(database: Database, email: string, password: string) {
  const name = email.split('@')[0] ?? email;
  const memberId = database.run(
    'INSERT INTO members (username, email, password, display_name, alias) VALUES (?, ?, ?, ?, ?)',
    email,
    email,
    hashPassword(password),
    name,
    name,
  );
  joinOpenRooms(database, memberId);
  return memberId;
}

export function joinOpenRooms(database: Database, memberId: number) {
  database.run(
    'INSERT OR IGNORE INTO room_members (room_id, member_id) SELECT id, ? FROM rooms WHERE NOT is_private',
    memberId,
  );
}
