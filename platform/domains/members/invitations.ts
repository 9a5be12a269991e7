/*
 * Creates accounts for invited people and mails each of them a link to choose a password.
 * `sendUserInvites` first checks the rooms, the groups and each invitation, so a refusal there
 * leaves nothing behind. It then creates the accounts in one transaction, adds them to the rooms
 * and sends the emails last. `inviteByMail` takes a shorter way for bare addresses, without
 * checks, rooms or groups of its own.
 */
import type { SendUserInvitesInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { makeSecret } from '../../secrets';
import { addMembers } from '../rooms/membership';
import { requireRoomToManage } from '../rooms/rights';
import { looksLikeEmail } from './emails';
import { isAtLeast, requireMember } from './rights';
import { findMember } from './sessions';
import { addNewcomer } from './signIn/accounts';
import { sendPasswordLink } from './signIn/passwordReset';

/**
 * `sendWelcomeEmail` uses these texts too. The 24 hours are just wording here and don't set how
 * long a link works.
 */
export const WELCOME = {
  subject: 'Welcome to Harbour & Pine',
  text: 'Your colleagues are waiting for you. To choose a password, open this link within 24 hours:',
};

type Invitation = SendUserInvitesInput['inviteUsers'][number];

export const invitationMutations = {
  /** Creates the accounts at once. The invited members choose a password through the link in their email. */
  sendUserInvites: (
    { input: { inviteUsers, roomIds, groupIds } }: { input: SendUserInvitesInput },
    context: Context,
  ) => {
    const { database, appOrigin } = context;
    for (const roomId of roomIds) requireRoomToManage(context, roomId);
    for (const groupId of groupIds) requireGroupToShare(context, groupId);
    // Sends one invitation to each email address, even if it is listed twice.
    const invitations = [
      ...new Map(inviteUsers.map((invited) => [invited.email.toLowerCase(), invited])).values(),
    ];
    // Of two entries whose addresses differ just in case, the later one is left by now.
    // `findMember` couldn't catch such a pair, since neither account exists yet.
    for (const invitation of invitations) checkInvitation(invitation, context);

    // The transaction keeps a failure halfway through from leaving just some of the accounts. The
    // ids are kept with the invitations because the rooms and emails need them.
    const newcomers = database.transaction(() =>
      invitations.map((invitation) => ({ ...invitation, id: addInvited(invitation, groupIds, context) })),
    );
    for (const roomId of roomIds) {
      addMembers(
        context,
        roomId,
        newcomers.map(({ id }) => id),
      );
      // Has to follow `addMembers`: the update changes existing rows of `room_members` and would
      // otherwise find none. Room owners become administrators of each room in the invitation.
      for (const { id } of newcomers.filter(({ isRoomOwner }) => isRoomOwner)) {
        database.run('UPDATE room_members SET is_admin = 1 WHERE room_id = ? AND member_id = ?', roomId, id);
      }
    }
    for (const { id } of newcomers)
      sendPasswordLink(database, requireMember(context, id), appOrigin, WELCOME);
    return true;
  },
};

/**
 * Creates accounts for email addresses that `checkInvitation` has accepted, and sends the invitations. Returns the
 * new members.
 */
export function inviteByMail(context: Context, emails: readonly string[]) {
  const { database, appOrigin } = context;
  // With just an address given, the account gets the admin level 'none', empty first and last
  // names, and the display name that `addNewcomer` chose.
  const ids = database.transaction(() => emails.map((email) => addInvited({ email }, [], context)));
  for (const id of ids) sendPasswordLink(database, requireMember(context, id), appOrigin, WELCOME);
  return ids;
}

/** Administrators may add members to every group; other members only to groups they belong to. */
function requireGroupToShare({ database, viewer }: Context, groupId: number) {
  // Groups with `everybody` set pass for any viewer, as nobody is added to them by hand;
  // `addInvited` skips them.
  const isTheirs = database.one(
    `SELECT 1 FROM groups WHERE id = ? AND (everybody IS NOT NULL OR id IN (
       SELECT group_id FROM group_members WHERE member_id = ?))`,
    groupId,
    viewer.id,
  );
  if (!isTheirs && !isAtLeast('team', viewer)) refuse('You can only invite people into your own groups.');
}

export function checkInvitation({ email, accountRole }: Invitation, { database, viewer }: Context) {
  if (!looksLikeEmail(email)) refuse(`${email} is not a valid email address.`);
  if (findMember(database, email)) refuse(`${email} already belongs to a member.`);
  // An administrator's role needs two things: the viewer administers the app, and the role isn't
  // above their own. Without a role, or with 'none', this result isn't used.
  const mayAppoint = isAtLeast('app', viewer) && isAtLeast(accountRole ?? 'none', viewer);
  if (accountRole && accountRole !== 'none' && !mayAppoint) {
    refuse('Only an administrator of the app can invite administrators.');
  }
}

function addInvited(
  { email, firstName, lastName, accountRole }: Invitation,
  groupIds: readonly number[],
  { database }: Context,
) {
  // A random password that nobody knows: the account can only be opened through the email.
  const id = addNewcomer(database, email, makeSecret());
  // A first name alone gives "Ann", without a trailing space. With neither name the result is
  // empty, which `nullif` turns into NULL, so `coalesce` keeps the existing display name.
  const name = [firstName, lastName].filter(Boolean).join(' ');
  database.run(
    `UPDATE members SET first_name = ?, last_name = ?, admin_level = ?,
       display_name = coalesce(nullif(?, ''), display_name) WHERE id = ?`,
    firstName ?? '',
    lastName ?? '',
    accountRole ?? 'none',
    name,
    id,
  );
  for (const groupId of groupIds) {
    // Selecting from `groups` adds no row for a group that doesn't exist or that includes its
    // members automatically. The first parameter is the member and the second the group, the
    // reverse of the column order.
    database.run(
      'INSERT INTO group_members SELECT id, ? FROM groups WHERE id = ? AND everybody IS NULL',
      id,
      groupId,
    );
  }
  return id;
}
