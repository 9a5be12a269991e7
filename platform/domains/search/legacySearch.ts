/*
 * Answers the legacy search endpoint by running the same entity search as the pickers and
 * reshaping its results. Type codes are translated first, and a code without an entry is refused
 * before any search runs.
 */
import type { Hono } from 'hono';
import type { SearchType } from '../../../__generated__/globalTypes';
import { type Context, type Platform, refuse } from '../../context';
import { forMembers } from '../../rest';
import { memberRecord } from '../members/records';
import { requireMember } from '../members/rights';
import { searchEntities } from './entities';

const KINDS: Record<string, SearchType> = { '1': 'user', '9': 'group', '12': 'userAndGroup' };

/** The search endpoint of the legacy screens, which use a different format for members and groups. */
export function serveLegacySearch(app: Hono, platform: Platform) {
  app.get(
    '/search.json',
    forMembers(platform, (request, context) => {
      const { q = '', type = '', loop_id, limit } = request.req.query();
      const kind = KINDS[type] ?? refuse(`Nothing is searched by the type "${type}".`);
      // A missing, zero or non-numeric room id becomes null, which searches all rooms.
      const input = { searchText: q, type: kind, roomId: Number(loop_id) || null };
      // A missing, zero or invalid limit becomes undefined, so slice keeps everything. A larger
      // limit can't exceed the maximum that searchEntities has already applied.
      const found = searchEntities({ input }, context).slice(0, Number(limit) || undefined);
      return { search: { hits: found.map((entity) => hitOf(entity, context)) } };
    }),
  );
}

/**
 * The search can return only members and groups here, so whatever isn't a group is a member. The
 * member is loaded again because the entity has no email address.
 */
function hitOf({ type, typeSpecificProps }: ReturnType<typeof searchEntities>[number], context: Context) {
  const { id, name } = typeSpecificProps as { id: number; name?: string };
  if (type === 'group') return groupHit({ id, name });
  const member = requireMember(context, id);
  return {
    _id: `users-${id}`,
    type: 'users',
    user_id: id,
    display_user_name: member.display_name,
    user_avatar_src_t: member.avatar_src?.replace(/^\//, '') ?? '',
    alias: member.alias,
    email: memberRecord(member).email(undefined, context),
  };
}

export const groupHit = ({ id, name }: { id: number; name?: string }) => ({
  _id: `groups-${id}`,
  type: 'groups',
  id,
  group_id: id,
  name,
});
