/*
 * Starts a session for another member on behalf of an administrator, and leads back from it. The
 * switched session records who started it, while the client keeps the administrator's original
 * keys. To exit, the client sends those keys in the query and the switched session's keys in the
 * headers, and both must point to the same administrator.
 */
import type { Hono } from 'hono';
import { type Platform, refuse } from '../../context';
import { forMembers } from '../../rest';
import { isAtLeast, requireAccount } from './rights';
import { endSession, keysOf, startSession, switchedBy, viewerOf } from './sessions';

/** Lets an administrator act as another member, in a session of that member. */
export function switchRoutes(app: Hono, platform: Platform) {
  const { database } = platform;

  app.get(
    '/su/:id/sessions/0.json',
    forMembers(platform, (request, context) => {
      if (!isAtLeast('app', context.viewer)) refuse('Only an administrator can switch to another member.');
      const member = requireAccount(context, Number(request.req.param('id')));
      if (member.disabled) refuse('This account is disabled.');
      const own = keysOf(request.req.header());
      const administrator = switchedBy(database, own);
      // Passes on the first administrator. If member 1 switches to administrator 2 and from there
      // to member 3, the last session records 1, which matches the original keys that the client
      // still holds.
      const keys = startSession(database, member.id, administrator ?? context.viewer.id);
      const response = { shared_key: keys.sharedKey, session_key: keys.sessionKey };
      // When an administrator switches again from a switched session, the client keeps the way back that it has
      // stored already.
      if (administrator) return response;
      return {
        ...response,
        original_shared_key: own.sharedKey,
        original_session_key: own.sessionKey,
        original_user_id: context.viewer.id,
      };
    }),
  );

  app.get(
    '/exit/1/sessions/0.json',
    forMembers(platform, (request) => {
      const { original_shared_key: sharedKey = '', original_session_key: sessionKey = '' } =
        request.req.query();
      const switched = keysOf(request.req.header());
      const administrator = viewerOf(database, {
        'x-zelto-session-key': sessionKey,
        'x-zelto-shared-key': sharedKey,
      });
      // The original keys must belong to a live session of the administrator who is recorded in
      // the switched one. A session that wasn't started by switching has no such record and can't
      // be exited.
      if (!administrator || administrator.id !== switchedBy(database, switched)) {
        refuse('Your session has ended. Please sign in again.');
      }
      // Ends only the switched session; the original one stayed open and its keys are handed back.
      endSession(database, switched);
      return { shared_key: sharedKey, session_key: sessionKey };
    }),
  );
}
