/*
 * Manages the email addresses of a member, from adding and confirming them to choosing the primary
 * one. The addresses are rows of `member_emails`, while `members.email` holds the primary one.
 * Adding an address or asking for another email leads to `askToConfirm`, which stores the hash of
 * a new token and mails the token itself in a link. The route hashes the token from the link,
 * finds the row by that hash and marks the address as valid.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import type { EmailInput } from '../../../__generated__/operations';
import { type Context, type Platform, refuse } from '../../context';
import type { Database } from '../../database';
import { sendMail } from '../../mails';
import { page } from '../../page';
import { hashOf, makeSecret } from '../../secrets';
import { emailsOf, memberById } from './records';
import { requireAccount } from './rights';
import { findMember } from './sessions';
import type { Member, MemberEmail } from './tables';

/**
 * A rough check of the shape: text on both sides of a single "@", without spaces or commas. It
 * doesn't require a dot in the domain or show that the address exists.
 */
export const looksLikeEmail = (text: string) => /^[^\s@,]+@[^\s@,]+$/.test(text);

const CONFIRM = '/confirm_email';

/** Creates a resolver that changes one email address, which has to belong to the member. */
const change =
  (work: (email: MemberEmail, member: Member, database: Database) => void) =>
  ({ input: { userId, email: address } }: { input: EmailInput }, context: Context) => {
    const member = requireAccount(context, userId);
    // Searches just this member's addresses and compares them exactly, including upper and lower
    // case.
    const email = emailsOf(context.database, userId).find((other) => other.address === address);
    if (!email) return refuse('This email address no longer belongs to the member.');
    context.database.transaction(() => work(email, member, context.database));
    return memberById(context, userId);
  };

/**
 * Both profile mutations come from here and differ in the flag they write, 1 or 0.
 */
const showInProfile = (isShown: boolean) =>
  change(({ id }, _member, database) => {
    database.run('UPDATE member_emails SET in_profile = ? WHERE id = ?', isShown ? 1 : 0, id);
  });

export const emailMutations = {
  addNewEmail: ({ input: { userId, email } }: { input: EmailInput }, context: Context) => {
    const { database } = context;
    const member = requireAccount(context, userId);
    const address = email.trim();
    if (!looksLikeEmail(address)) refuse('Enter a valid email address.');
    // The member's own list also contains addresses that aren't confirmed yet, so adding one of
    // them again is refused too. Case is ignored here: an address that differs just in capitals
    // counts as the same.
    const isTheirs = emailsOf(database, userId).some(
      (other) => other.address.toLowerCase() === address.toLowerCase(),
    );
    if (isTheirs || findMember(database, address)) refuse('This email address already belongs to a member.');
    const id = database.run('INSERT INTO member_emails (member_id, address) VALUES (?, ?)', userId, address);
    askToConfirm(context, member, id, address);
    return memberById(context, userId);
  },

  deleteEmail: change(({ id, address }, member, database) => {
    // Deleting the primary address would leave `members.email` with an address that has no row
    // here.
    if (address === member.email) refuse('Choose another address for notifications first.');
    database.run('DELETE FROM member_emails WHERE id = ?', id);
  }),

  makeEmailPrimary: change(({ address, valid }, member, database) => {
    // Without this check, a member could make an address primary before showing that they receive
    // its mail.
    if (!valid) refuse('This email address has to be confirmed first.');
    database.run('UPDATE members SET email = ? WHERE id = ?', address, member.id);
  }),

  setShowEmailInProfile: showInProfile(true),
  setHideEmailInProfile: showInProfile(false),

  // Returns false without sending anything if the address isn't the member's or is already
  // confirmed.
  sendEmailVerifyEmail: ({ input: { userId, email } }: { input: EmailInput }, context: Context) => {
    const member = requireAccount(context, userId);
    const unconfirmed = emailsOf(context.database, userId).find(
      ({ address, valid }) => address === email && !valid,
    );
    if (!unconfirmed) return false;
    askToConfirm(context, member, unconfirmed.id, email);
    return true;
  },
};

function askToConfirm({ database, appOrigin }: Platform, member: Member, emailId: number, recipient: string) {
  const token = makeSecret();
  // The row has room for one token, so a new one replaces the last and earlier links stop working.
  // As only the hash is stored, the link can't be rebuilt from the database.
  database.run('UPDATE member_emails SET token = ? WHERE id = ?', hashOf(token), emailId);
  sendMail(database, {
    recipient,
    subject: 'Confirm your email address',
    text: `${member.display_name}, please confirm that this email address is yours:`,
    link: `${appOrigin}${CONFIRM}?token=${token}`,
  });
}

export function emailRoutes(app: Hono, { database }: Platform) {
  app.get(CONFIRM, (context) => {
    const token = hashOf(context.req.query('token') ?? '');
    const email = database.one<MemberEmail>('SELECT * FROM member_emails WHERE token = ?', token);
    // Another member may have confirmed the same email address since.
    if (email && !findMember(database, email.address)) {
      // Clearing the token makes the link work once: opening it again finds no row and shows the
      // other message.
      database.run('UPDATE member_emails SET valid = 1, token = NULL WHERE id = ?', email.id);
    }
    const message = email
      ? 'Your email address is confirmed.'
      : 'This link has already been used, or a newer one was sent.';
    return context.html(page('Your email address', html`<p>${message} <a href="/">Back to the app</a></p>`));
  });
}
