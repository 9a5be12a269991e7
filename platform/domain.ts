import type { Hono } from 'hono';
import type { Context, Platform } from './context';

/** Resolves one root field, with the arguments first and then the context. GraphQL has validated the arguments. */
type Resolver = (args: never, context: Context) => unknown;

/** What a domain contributes besides its `schema.graphql` and `tables.sql`. */
export interface Domain {
  queries?: Record<string, Resolver>;
  mutations?: Record<string, Resolver>;
  subscriptions?: Record<string, (args: never, context: Context) => AsyncIterable<unknown>>;
  routes?: (app: Hono, platform: Platform) => void;
}
