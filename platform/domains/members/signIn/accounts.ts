import type { Database } from '../../../database';
import { hashPassword } from '../sessions';

const MIN_PASSWORD_LENGTH = 8;

/** Returns the reason why a new password is rejected, as a message for the member. */
export function passwordProblem(password = '', repeated = password) {
  if (password !== repeated) return 'The passwords don’t match.';
  if (password.length < MIN_PASSWORD_LENGTH) {
    return `Choose a password with at least ${MIN_PASSWORD_LENGTH} characters.`;
  }
  return undefined;
}

/** Creates an account for a member who signs up. New members join every open room. */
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
