import type { SendUserInvitesInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { makeSecret } from '../../secrets';
import { addMembers } from '../rooms/membership';
import { requireRoomToManage } from '../rooms/rights';
import { isAtLeast, requireMember } from './rights';
import { findMember } from './sessions';
import { addNewcomer } from './signIn/accounts';
import { sendPasswordLink } from './signIn/passwordReset';

export const WELCOME = {
  subject: 'Welcome to Harbour & Pine',
  text: 'Your colleagues are waiting for you. Choose a password within a day:',
};

type Invitation = SendUserInvitesInput['inviteUsers'][number];

export const invitationMutations = {
  /** Makes the accounts at once; their owners choose a password through the mail that they get. */
  sendUserInvites: (
    { input: { inviteUsers, roomIds, groupIds } }: { input: SendUserInvitesInput },
    context: Context,
  ) => {
    const { database, address } = context;
    for (const roomId of roomIds) requireRoomToManage(context, roomId);
    for (const invitation of inviteUsers) checkInvitation(invitation, context);

    const newcomers = database.together(() =>
      inviteUsers.map((invitation) => ({ ...invitation, id: addInvited(invitation, groupIds, context) })),
    );
    for (const roomId of roomIds) {
      addMembers(
        context,
        roomId,
        newcomers.map(({ id }) => id),
      );
      for (const { id } of newcomers.filter(({ isRoomOwner }) => isRoomOwner)) {
        database.run('UPDATE room_members SET is_admin = 1 WHERE room_id = ? AND member_id = ?', roomId, id);
      }
    }
    for (const { id } of newcomers) sendPasswordLink(database, requireMember(context, id), address, WELCOME);
    return true;
  },
};

function checkInvitation({ email, accountRole }: Invitation, { database, asker }: Context) {
  if (findMember(database, email)) refuse(`${email} belongs to a member already.`);
  const mayAppoint = isAtLeast('app', asker) && isAtLeast(accountRole ?? 'none', asker);
  if (accountRole && accountRole !== 'none' && !mayAppoint) {
    refuse('Only an administrator of the app can invite administrators.');
  }
}

function addInvited(
  { email, firstName, lastName, accountRole }: Invitation,
  groupIds: readonly number[],
  { database }: Context,
) {
  // Nobody knows this password, so the account opens with the mail alone.
  const id = addNewcomer(database, email, makeSecret());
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
  for (const groupId of groupIds) database.run('INSERT INTO group_members VALUES (?, ?)', groupId, id);
  return id;
}
