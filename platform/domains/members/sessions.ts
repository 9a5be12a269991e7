/*
 * Checks passwords and manages sessions. `startSession` hands out two keys and stores only their
 * joint fingerprint, by which `viewerOf`, `switchedBy` and `endSession` find the row again. A
 * session may also name an administrator who acts as the member; `viewerOf` checks both people
 * anew on each call.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { now, type Platform } from '../../context';
import type { Database } from '../../database';
import { hashOf, makeSecret } from '../../secrets';
import { mayActAs } from './rights';
import type { Member } from './tables';

/** The two keys that a signed-in client sends with every request. */
export interface SessionKeys {
  sessionKey: string;
  sharedKey: string;
}

/**
 * The result is "salt:hash", both in hex. Pass a salt only to repeat an earlier hash, as
 * `isPassword` does.
 */
export function hashPassword(password: string, salt = randomBytes(16).toString('hex')) {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`;
}

function isPassword(password: string, stored: string) {
  const [salt = ''] = stored.split(':');
  // `timingSafeEqual` throws if the lengths differ, so `stored` must have the format that
  // `hashPassword` produces.
  return timingSafeEqual(Buffer.from(hashPassword(password, salt)), Buffer.from(stored));
}

export function keysOf(headers: Record<string, unknown>): SessionKeys {
  return {
    sessionKey: String(headers['x-zelto-session-key'] ?? ''),
    sharedKey: String(headers['x-zelto-shared-key'] ?? ''),
  };
}

function fingerprint({ sessionKey, sharedKey }: SessionKeys) {
  return hashOf(`${sessionKey}:${sharedKey}`);
}

/**
 * An email address counts only once it is marked valid; a username always does. Disabled members
 * are found too, so callers must check for them.
 */
export function findMember(database: Database, usernameOrEmail: string) {
  return database.one<Member>(
    `SELECT * FROM members WHERE username = ?
     OR id = (SELECT member_id FROM member_emails WHERE valid AND address = ?)`,
    usernameOrEmail,
    usernameOrEmail,
  );
}

/**
 * An unknown name, a disabled account and a wrong password all give undefined, so callers can't
 * tell them apart.
 */
export function memberWithPassword(database: Database, usernameOrEmail: string, password: string) {
  const member = findMember(database, usernameOrEmail);
  return member && !member.disabled && isPassword(password, member.password) ? member : undefined;
}

export function startSession(
  database: Database,
  memberId: number,
  switchedBy: number | null = null,
): SessionKeys {
  // The plain keys exist only in this return value and can't be read back from the table.
  const keys = { sessionKey: makeSecret(), sharedKey: makeSecret() };
  database.run('INSERT INTO sessions VALUES (?, ?, ?, ?)', fingerprint(keys), memberId, now(), switchedBy);
  return keys;
}

/** Finds the member by the session keys in a request's headers or in a socket's opening message. */
export function viewerOf(database: Database, headers: Record<string, unknown>) {
  const session = database.one<{ member_id: number; switched_by: number | null }>(
    'SELECT member_id, switched_by FROM sessions WHERE keys = ?',
    fingerprint(keysOf(headers)),
  );
  const active = (id: number) =>
    database.one<Member>('SELECT * FROM members WHERE id = ? AND NOT disabled', id);
  const member = session && active(session.member_id);
  if (!member || session.switched_by === null) return member;
  const administrator = active(session.switched_by);
  // If an 'app' administrator acts as a member who is then raised to 'super', the session stops
  // working at the next check.
  return administrator && mayActAs(member, administrator) ? member : undefined;
}

/** The administrator who uses this session to act as the member, if any. */
export function switchedBy(database: Database, keys: SessionKeys) {
  // Null means the member's own session, undefined that no session has these keys.
  return database.one<{ switched_by: number | null }>(
    'SELECT switched_by FROM sessions WHERE keys = ?',
    fingerprint(keys),
  )?.switched_by;
}

export function endSession(database: Database, keys: SessionKeys) {
  database.run('DELETE FROM sessions WHERE keys = ?', fingerprint(keys));
}

/** Ends all sessions of the member, including those in which they act as somebody else. */
export function endSessionsOf(database: Database, memberId: number) {
  database.run('DELETE FROM sessions WHERE member_id = ? OR switched_by = ?', memberId, memberId);
}

export function signOutEverywhere({ database, presence }: Platform, memberId: number) {
  // The rows must go first: `disconnectEnded` closes only connections whose session is no longer
  // valid.
  endSessionsOf(database, memberId);
  presence.disconnectEnded(memberId);
}
