/*
 * Builds the API's view of a member from a database row. Plain columns are copied at once, while
 * fields that need a query are functions that receive the request's context and run later. What
 * depends on the viewer, such as email addresses and the home feed, is therefore decided inside
 * those functions, and a record can be built without knowing who will read it.
 */
import type { Context } from '../../context';
import type { Database } from '../../database';
import { profileForm } from '../forms/records';
import type { RoomMember } from '../rooms/tables';
import { profileValues } from './profileValues';
import { isAtLeast, requireMember } from './rights';
import { providerOf } from './signIn/singleSignOn';
import type { Group, Member, MemberEmail } from './tables';

/** A member as the signed-in member sees them. Fields that need a query are resolved only when requested. */
export function memberRecord(member: Member) {
  // `condition` becomes part of the SQL text, since a column name can't be a bound parameter. Its
  // type admits just these two columns; never pass request input here.
  const rooms = ({ database }: Context, condition: 'in_homefeed' | 'is_admin') =>
    database
      .all<RoomMember>(`SELECT * FROM room_members WHERE member_id = ? AND ${condition}`, member.id)
      .map((room) => room.room_id);
  return {
    id: member.id,
    displayName: member.display_name,
    firstName: member.first_name,
    lastName: member.last_name,
    avatarSrc: member.avatar_src,
    backgroundUrl: member.background_url,
    alias: member.alias,
    username: member.username,
    adminLevel: member.admin_level,
    external: member.external === 1,
    disabled: member.disabled === 1,
    form: (_: unknown, { database }: Context) => profileForm(database),
    customFormFields: (_: unknown, context: Context) => profileValues(member, context),
    status: member.disabled ? 'disabled' : 'active',
    localAuth: (_: unknown, { database }: Context) => !providerOf(database, member.id),
    emails: (_: unknown, context: Context) => emailsSeenBy(context, member),
    email: (_: unknown, context: Context) => emailText(context, member),
    groups: (_: unknown, { database }: Context) => groupsOf(database, member).map(groupRecord),
    groupIds: (_: unknown, { database }: Context) => groupsOf(database, member).map(({ id }) => id),
    // Whether the viewer follows this member, not the other way round.
    subscribed: (_: unknown, { database, viewer }: Context) =>
      database.one(
        'SELECT 1 FROM member_follows WHERE follower_id = ? AND member_id = ?',
        viewer.id,
        member.id,
      ) !== undefined,
    roomsIdsAdminOf: (_: unknown, context: Context) => rooms(context, 'is_admin'),
    // Null tells other viewers that the list is withheld, as distinct from an empty list.
    homefeedRoomIds: (_: unknown, context: Context) =>
      member.id === context.viewer.id ? rooms(context, 'in_homefeed') : null,
  };
}

/**
 * Refuses if there is no such member, but returns disabled ones.
 */
export function memberById(context: Pick<Context, 'database'>, id: number) {
  return memberRecord(requireMember(context, id));
}

/**
 * Returns unconfirmed and hidden addresses as well, so callers that show them to others must
 * filter, as `emailsSeenBy` does.
 */
export function emailsOf(database: Database, memberId: number) {
  return database.all<MemberEmail>('SELECT * FROM member_emails WHERE member_id = ? ORDER BY id', memberId);
}

/**
 * Members see all of their own email addresses and administrators everybody's; others see those that the member
 * shares.
 */
function emailsSeenBy({ database, viewer }: Context, member: Member) {
  const seesAll = member.id === viewer.id || isAtLeast('team', viewer);
  // For other viewers both flags must be set: an address with `valid` 1 and `in_profile` 0 stays
  // hidden from them.
  return emailsOf(database, member.id)
    .filter(({ valid, in_profile }) => seesAll || (valid && in_profile))
    .map(({ id, address, valid, in_profile }) => ({
      id,
      address,
      valid: valid === 1,
      primary: address === member.email,
      showInProfile: in_profile === 1,
    }));
}

/** The same email addresses as a comma-separated text. */
export function emailText(context: Context, member: Member) {
  return emailsSeenBy(context, member)
    .map(({ address }) => address)
    .join(',');
}

/**
 * Membership is either implied by `everybody` or stored in `group_members`. An external member
 * gets the groups marked 'all' and 'external' plus the stored ones. A group that matches both ways
 * still appears once, because no join is involved.
 */
export function groupsOf(database: Database, { id, external }: Pick<Member, 'external' | 'id'>) {
  return database.all<Group>(
    `SELECT * FROM groups WHERE everybody IN ('all', ?)
     OR id IN (SELECT group_id FROM group_members WHERE member_id = ?) ORDER BY name COLLATE NOCASE`,
    external ? 'external' : 'internal',
    id,
  );
}

/**
 * A non-null `everybody` marks a group whose members follow from their account and need no stored
 * rows.
 */
function groupRecord(group: Group) {
  return {
    id: group.id,
    name: group.name,
    description: group.description,
    backgroundColor: group.background_color,
    status: group.status,
    isSystemGroup: group.everybody !== null,
  };
}
