/*
 * Records emails in a table and shows them on a development page. Reports take the same path:
 * mailReport checks the address and hands the CSV to sendMail as the text.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { now, type Platform, refuse } from './context';
import { csv } from './csv';
import type { Database } from './database';
import { page } from './page';

interface Mail {
  recipient: string;
  subject: string;
  text: string;
  link?: string;
}

/** No email leaves the platform: they are listed at `/development/mails`. */
export function sendMail(database: Database, { recipient, subject, text, link }: Mail) {
  database.run(
    'INSERT INTO mails (recipient, subject, text, link, created) VALUES (?, ?, ?, ?, ?)',
    recipient,
    subject,
    text,
    link ?? null,
    now(),
  );
}

/** Emails a CSV file to the email address that the member has entered. */
export function mailReport(
  { database }: Pick<Platform, 'database'>,
  email: string | null | undefined,
  subject: string,
  rows: string[][],
) {
  if (!email || !/^\S+@\S+$/.test(email)) refuse('Please enter an email address.');
  sendMail(database, { recipient: email, subject, text: csv(rows) });
  return true;
}

export function serveMails(app: Hono, { database }: Platform) {
  app.get('/development/mails', (context) => {
    // Shows the newest 50 first; older mails stay in the table.
    const mails = database.all<Mail>('SELECT * FROM mails ORDER BY id DESC LIMIT 50');
    // The `html` tag escapes the inserted values, so a subject containing `<b>` appears as typed.
    // A mail without a link has null there, which prints nothing.
    const articles = mails.map(
      ({ recipient, subject, text, link }) =>
        html`<article><b>${subject}</b> to ${recipient}<br />${text} ${link && html`<a href="${link}">${link}</a>`}</article>`,
    );
    return context.html(
      page('Mails', html`${mails.length > 0 ? articles : 'No emails have been sent yet.'}`),
    );
  });
}
