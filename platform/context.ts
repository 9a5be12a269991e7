import { GraphQLError } from 'graphql';
import type { Database } from './database';
import type { Presence } from './domains/members/presence';
import type { Member } from './domains/members/tables';
import type { Events } from './events';
import type { Files } from './files';

/** One running organisation: its data and its live events. */
export interface Platform {
  database: Database;
  events: Events;
  presence: Presence;
  /** Where the app is, for links in mails. */
  address: string;
  files: Files;
}

/** What an answer is made from: the organisation and the member who asks. */
export interface Context extends Platform {
  asker: Member;
  /** What the asker's browser says of itself. */
  userAgent?: string;
}

/** The client goes to its sign-out page when it reads this code. */
export function unauthenticated() {
  return new GraphQLError('Please sign in.', { extensions: { code: 'UNAUTHENTICATED' } });
}

/** Says no with a sentence that the client can show as it stands. */
export function refuse(message: string): never {
  throw new GraphQLError(message, { extensions: { code: 'FORBIDDEN' } });
}

export function now() {
  return Math.floor(Date.now() / 1000);
}
