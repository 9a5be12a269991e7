import { GraphQLError } from 'graphql';
import type { Database } from './database';
import type { Presence } from './domains/members/presence';
import type { Member } from './domains/members/tables';
import type { Events } from './events';
import type { Files } from './files';

/** One running tenant: its database and its live events. */
export interface Platform {
  database: Database;
  events: Events;
  presence: Presence;
  /** The app's origin, for links in emails. */
  appOrigin: string;
  files: Files;
}

/** What a resolver gets: the tenant and the signed-in member. */
export interface Context extends Platform {
  viewer: Member;
  /** The request's `User-Agent` header. */
  userAgent?: string;
}

/** On this code, the client ends its session. */
export function unauthenticated() {
  return new GraphQLError('Please sign in.', { extensions: { code: 'UNAUTHENTICATED' } });
}

/** Rejects the request with a message that the client shows as it is. */
export function refuse(message: string): never {
  throw new GraphQLError(message, { extensions: { code: 'FORBIDDEN' } });
}

export function now() {
  return Math.floor(Date.now() / 1000);
}
