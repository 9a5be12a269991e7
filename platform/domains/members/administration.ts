import { randomBytes } from 'node:crypto';
import type { SendUserInvitesInput, SetUserAdminLevelInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { roomChanged } from '../rooms/events';
import { requireRoomToManage } from '../rooms/rights';
import { memberById } from './records';
import { isAtLeast, requireManagedAccount, requireMember } from './rights';
import { endSessionsOf, findMember, hashPassword } from './sessions';
import { sendPasswordLink } from './signIn/passwordReset';
import { providerOf } from './signIn/singleSignOn';

interface ForUser {
  userId: number;
}

const WELCOME = {
  subject: 'Welcome to Harbour & Pine',
  text: 'Your colleagues are waiting for you. Choose a password within a day:',
};

/** An answer that sets one flag of a member's account. */
const setFlag =
  (column: 'disabled' | 'external', value: 0 | 1) =>
  ({ userId }: ForUser, context: Context) => {
    requireManagedAccount(context, userId);
    context.database.run(`UPDATE members SET ${column} = ? WHERE id = ?`, value, userId);
    return memberById(context, userId);
  };

const disable = setFlag('disabled', 1);

function signOutEverywhere({ database, presence }: Context, userId: number) {
  endSessionsOf(database, userId);
  presence.disconnect(userId);
}

export const administrationMutations = {
  setUserAsExternal: setFlag('external', 1),
  setUserAsInternal: setFlag('external', 0),
  reactivateUser: setFlag('disabled', 0),

  disableUser: ({ userId }: ForUser, context: Context) => {
    if (userId === context.asker.id) refuse('You can’t disable your own account.');
    const member = disable({ userId }, context);
    signOutEverywhere(context, userId);
    return member;
  },

  setUserAdminLevel: (
    { input: { userId, adminLevel } }: { input: SetUserAdminLevelInput },
    context: Context,
  ) => {
    requireManagedAccount(context, userId);
    if (!isAtLeast('app', context.asker)) refuse('Only an administrator of the app can do that.');
    if (!isAtLeast(adminLevel, context.asker)) refuse('You can’t give more rights than you have.');
    context.database.run('UPDATE members SET admin_level = ? WHERE id = ?', adminLevel, userId);
    return memberById(context, userId);
  },

  logUserOutOfAllDevices: ({ userId }: ForUser, context: Context) => {
    requireManagedAccount(context, userId);
    signOutEverywhere(context, userId);
    return true;
  },

  sendPasswordResetEmail: ({ userId }: ForUser, context: Context) => {
    const member = requireManagedAccount(context, userId);
    if (providerOf(context.database, userId)) return false;
    sendPasswordLink(context.database, member, context.address);
    return true;
  },

  sendWelcomeEmail: ({ userId }: ForUser, context: Context) => {
    sendPasswordLink(context.database, requireManagedAccount(context, userId), context.address, WELCOME);
    return true;
  },

  sendUserInvites: ({ input }: { input: SendUserInvitesInput }, context: Context) => {
    const { database, asker, address, events } = context;
    const isAppAdmin = isAtLeast('app', asker);
    for (const roomId of input.roomIds) requireRoomToManage(context, roomId);
    const newcomers = database.together(() =>
      input.inviteUsers.map(({ email, firstName, lastName, accountRole, isRoomOwner }) => {
        if (findMember(database, email)) refuse(`${email} belongs to a member already.`);
        if (accountRole && accountRole !== 'none' && !(isAppAdmin && isAtLeast(accountRole, asker))) {
          refuse('Only an administrator of the app can invite administrators.');
        }
        const name = [firstName, lastName].filter(Boolean).join(' ') || (email.split('@')[0] ?? email);
        const id = database.run(
          `INSERT INTO members (username, email, password, display_name, first_name, last_name, alias, admin_level)
           VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
          email,
          email,
          hashPassword(randomBytes(24).toString('hex')),
          name,
          firstName ?? '',
          lastName ?? '',
          email.split('@')[0] ?? email,
          accountRole ?? 'none',
        );
        for (const roomId of input.roomIds) {
          database.run(
            'INSERT INTO room_members (room_id, member_id, is_admin) VALUES (?, ?, ?)',
            roomId,
            id,
            isRoomOwner ? 1 : 0,
          );
        }
        for (const groupId of input.groupIds) {
          database.run('INSERT INTO group_members VALUES (?, ?)', groupId, id);
        }
        return requireMember(context, id);
      }),
    );
    for (const member of newcomers) sendPasswordLink(database, member, address, WELCOME);
    const memberIds = newcomers.map(({ id }) => id);
    for (const roomId of input.roomIds) events.publish(roomChanged, { roomId, memberIds });
    return true;
  },
};
