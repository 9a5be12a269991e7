/*
 * Turns an account that an administrator prepared into one with the member's own password and
 * email address. The GET route tells the client which kind of account a username has, and the POST
 * route checks and completes the claim. Both rely on the row in `unclaimed_members`: it marks the
 * account as unclaimed, holds the date of birth to compare, and is deleted when the claim
 * succeeds.
 */
import type { Hono } from 'hono';
import type { Platform } from '../../../context';
import type { Database } from '../../../database';
import { findMember, hashPassword } from '../sessions';
import { joinOpenRooms, passwordProblem } from './accounts';
import { providerOf } from './singleSignOn';

interface Claim {
  employee_id?: string;
  /** As month/day/year, such as 07/04/1990. */
  date_of_birth?: string;
  email?: string;
  password1?: string;
  password2?: string;
}

function unclaimed(database: Database, memberId: number) {
  return database.one<{ date_of_birth: string }>(
    'SELECT date_of_birth FROM unclaimed_members WHERE member_id = ?',
    memberId,
  );
}

/** Lets new members claim the account that an administrator created for them. */
export function claimRoutes(app: Hono, { database }: Platform) {
  app.get('/verifyjoinnow.json', (context) => {
    const member = findMember(database, context.req.query('usernameInput') ?? '');
    if (!member) return context.json({ userClaimed: 'userNotFound' });
    if (unclaimed(database, member.id)) return context.json({ userClaimed: 'unclaimedUser' });
    return context.json({ userClaimed: providerOf(database, member.id) ? 'ssoUser' : 'localUser' });
  });

  app.post('/verifyjoinnow.json', async (context) => {
    const claim = await context.req.json<Claim>();
    const { employee_id = '', email = '', password1 = '', password2 } = claim;
    const member = findMember(database, employee_id);
    const account = member && unclaimed(database, member.id);
    // The stored date reads year-month-day, so 07/04/1990 becomes 1990-07-04, compared as text
    // without padding. An account that is claimed already has no stored date and gets the same
    // answer as a wrong one.
    const [month, day, year] = (claim.date_of_birth ?? '').split('/');
    if (!member || account?.date_of_birth !== `${year}-${month}-${day}`) {
      return context.json({
        verifyError: 'No unclaimed account matches this employee ID and date of birth.',
      });
    }
    const owner = findMember(database, email);
    // The address may already belong to this member, so only a different owner blocks the claim.
    if (owner && owner.id !== member.id) {
      return context.json({ verifyError: 'Another account already uses this email address.' });
    }
    const problem = passwordProblem(password1, password2);
    if (problem) return context.json({ verifyError: problem });
    // The writes succeed or fail together, so no account gets its new password while still
    // counting as unclaimed.
    database.transaction(() => {
      database.run(
        'UPDATE members SET password = ?, email = ? WHERE id = ?',
        hashPassword(password1),
        email,
        member.id,
      );
      database.run('DELETE FROM unclaimed_members WHERE member_id = ?', member.id);
      joinOpenRooms(database, member.id);
    });
    return context.json({});
  });
}
