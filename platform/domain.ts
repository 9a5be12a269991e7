import type { Hono } from 'hono';
import type { Context, Platform } from './context';

/** Answers one root field: arguments first, then who asks. The schema has checked the arguments. */
type Answer = (args: never, context: Context) => unknown;

/** What one domain brings along, besides its `schema.graphql` and `tables.sql`. */
export interface Domain {
  queries?: Record<string, Answer>;
  mutations?: Record<string, Answer>;
  subscriptions?: Record<string, (args: never, context: Context) => AsyncIterable<unknown>>;
  routes?: (app: Hono, platform: Platform) => void;
}
