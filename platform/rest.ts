import { GraphQLError } from 'graphql';
import type { Context as RestContext } from 'hono';
import type { Context, Platform } from './context';
import { viewerOf } from './domains/members/sessions';

/** Handles a REST request of a signed-in member. A rejected request returns its message in `error`. */
export function forMembers(
  platform: Platform,
  handler: (request: RestContext, context: Context) => object | Promise<object>,
) {
  return async (request: RestContext) => {
    const viewer = viewerOf(platform.database, request.req.header());
    if (!viewer) return request.json({ error: 'Please sign in.' }, 401);
    try {
      return request.json(await handler(request, { ...platform, viewer }));
    } catch (error) {
      if (error instanceof GraphQLError) return request.json({ error: error.message }, 403);
      throw error;
    }
  };
}
