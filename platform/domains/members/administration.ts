/*
 * Lets those who manage an account change its flags and admin level, end its sessions and send it
 * password emails. Each resolver passes `requireManagedAccount` before it writes or sends
 * anything. Changes to a flag or the level are then published as `menuChanged` for that member,
 * and the member is returned through `memberById`.
 */
import type { SetUserAdminLevelInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { menuChanged } from '../menu/events';
import { WELCOME } from './invitations';
import { memberById } from './records';
import { isAtLeast, requireManagedAccount } from './rights';
import { signOutEverywhere } from './sessions';
import { sendPasswordLink } from './signIn/passwordReset';
import { providerOf } from './signIn/singleSignOn';

interface ForUser {
  userId: number;
}

/** Creates a resolver that sets one flag of a member's account. */
const setFlag =
  (column: 'disabled' | 'external', value: 0 | 1) =>
  ({ userId }: ForUser, context: Context) => {
    requireManagedAccount(context, userId);
    // A column name can't be a bound parameter, so it becomes part of the SQL text. Its type
    // admits just two literals, and it comes from the calls of `setFlag`, not from a client.
    context.database.run(`UPDATE members SET ${column} = ? WHERE id = ?`, value, userId);
    context.events.publish(menuChanged, { memberIds: [userId] });
    return memberById(context, userId);
  };

const disable = setFlag('disabled', 1);

export const administrationMutations = {
  setUserAsExternal: setFlag('external', 1),
  setUserAsInternal: setFlag('external', 0),
  reactivateUser: setFlag('disabled', 0),

  // Sets the flag before ending the sessions, so a refusal by `disable` leaves the member signed
  // in.
  disableUser: ({ userId }: ForUser, context: Context) => {
    if (userId === context.viewer.id) refuse('You can’t disable your own account.');
    const member = disable({ userId }, context);
    signOutEverywhere(context, userId);
    return member;
  },

  setUserAdminLevel: (
    { input: { userId, adminLevel } }: { input: SetUserAdminLevelInput },
    context: Context,
  ) => {
    requireManagedAccount(context, userId);
    if (!isAtLeast('app', context.viewer)) refuse('Only an administrator of the app can do that.');
    // Being an administrator of the app isn't enough: the level given away is also compared with
    // the viewer's own.
    if (!isAtLeast(adminLevel, context.viewer)) refuse('You can’t give more rights than you have.');
    context.database.run('UPDATE members SET admin_level = ? WHERE id = ?', adminLevel, userId);
    // The member may have lost the right to act as somebody else, or become somebody who nobody may act as.
    context.presence.disconnectEnded(userId);
    context.events.publish(menuChanged, { memberIds: [userId] });
    return memberById(context, userId);
  },

  logUserOutOfAllDevices: ({ userId }: ForUser, context: Context) => {
    requireManagedAccount(context, userId);
    signOutEverywhere(context, userId);
    return true;
  },

  sendPasswordResetEmail: ({ userId }: ForUser, context: Context) => {
    const member = requireManagedAccount(context, userId);
    // A member with a sign-in provider gets no password link; false tells the client that no email
    // was sent.
    if (providerOf(context.database, userId)) return false;
    sendPasswordLink(context.database, member, context.appOrigin);
    return true;
  },

  // Uses the same password link as the reset, but passes the texts of `WELCOME`.
  sendWelcomeEmail: ({ userId }: ForUser, context: Context) => {
    sendPasswordLink(context.database, requireManagedAccount(context, userId), context.appOrigin, WELCOME);
    return true;
  },
};
