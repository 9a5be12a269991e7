/*
 * Lets members replace a forgotten password through a link sent by email. The GET route stores a
 * hashed token with an expiry time and mails the plain token; the PUT route hashes the token it
 * receives and looks for an unexpired match. Members who sign in through a provider get no link.
 */
import type { Hono } from 'hono';
import { now, type Platform } from '../../../context';
import type { Database } from '../../../database';
import { sendMail } from '../../../mails';
import { hashOf, makeSecret } from '../../../secrets';
import { findMember, hashPassword, signOutEverywhere } from '../sessions';
import type { Member } from '../tables';
import { passwordProblem } from './accounts';
import { providerOf } from './singleSignOn';

/**
 * In seconds, 86400 in total, to be added to `now()`.
 */
const ONE_DAY = 24 * 60 * 60;

/** Sends the member an email with a link to choose a password. `origin` is the app's origin. */
export function sendPasswordLink(
  database: Database,
  member: Member,
  origin: string,
  mail = {
    subject: 'Reset your password',
    text: 'To choose a new password, open this link within 24 hours:',
  },
) {
  // The plain token exists only in the email. The table holds its hash, so a link can't be rebuilt
  // from a stored row.
  const token = makeSecret();
  database.run('INSERT INTO password_resets VALUES (?, ?, ?)', hashOf(token), member.id, now() + ONE_DAY);
  const query = new URLSearchParams({ pw_token: token, username: member.username });
  // The path starts with a slash, so it replaces the path and query of `origin`. Callers can
  // therefore pass a whole request URL.
  sendMail(database, { ...mail, recipient: member.email, link: new URL(`/?${query}`, origin).href });
}

/** Resets the password of a member who can open the link in the email. */
export function passwordResetRoutes(app: Hono, platform: Platform) {
  const { database } = platform;
  app.get('/login.json', (context) => {
    const member = findMember(database, context.req.query('reset_request') ?? '');
    if (member && providerOf(database, member.id)) return context.json({ exists: 'remote' });
    // Unknown usernames get the same response, so that nobody can find out which accounts exist.
    if (member) sendPasswordLink(database, member, context.req.url);
    return context.json({ exists: 'local' });
  });

  app.put('/login.json', async (context) => {
    const {
      username = '',
      password = '',
      pw_token = '',
    } = await context.req.json<{ username?: string; password?: string; pw_token?: string | null }>();
    const member = findMember(database, username);
    const reset = database.one<{ member_id: number }>(
      'SELECT member_id FROM password_resets WHERE token = ? AND expires > ?',
      hashOf(pw_token ?? ''),
      now(),
    );
    // The token must belong to the named member, so a valid token for one account can't change
    // another. An expired or unknown token finds no row and ends here too.
    if (!member || reset?.member_id !== member.id) return context.json({ token_mismatch: true });
    // With one argument, the repeated password defaults to the first, so only the length is
    // checked.
    const problem = passwordProblem(password);
    if (problem) return context.json({ errors: [problem] });
    database.transaction(() => {
      database.run('UPDATE members SET password = ? WHERE id = ?', hashPassword(password), member.id);
      // Deletes all of the member's tokens, so links from earlier emails stop working as well.
      database.run('DELETE FROM password_resets WHERE member_id = ?', member.id);
      signOutEverywhere(platform, member.id);
    });
    return context.json({});
  });
}
