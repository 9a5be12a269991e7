/*
 * Answers the requests that a client makes before it has a session: which sites a member belongs
 * to, signing up, and asking support for access. Signing up checks the input, creates the account
 * and starts a session at once, so the new member needn't log in separately. Failed checks come
 * back as an `error` message in a normal JSON response.
 */
import type { Hono } from 'hono';
import type { Platform } from '../../../context';
import { sendMail } from '../../../mails';
import { findMember, startSession } from '../sessions';
import { addNewcomer, passwordProblem } from './accounts';

const PLUGIN = '/plugincore/index.php/plugins/login';

/** Tenants that only `support` belongs to, so that the list of tenants is long enough to test. */
const OTHER_APPS = [
  { app_name: 'Fjordline Ferries', domain_name: 'fjordline.example' },
  { app_name: 'Lantern House Hotels', domain_name: 'lantern-house.example' },
  { app_name: 'North Region Clinics', domain_name: 'https://north-clinics.example' },
  { app_name: 'Saltmarsh Growers', domain_name: 'saltmarsh.example' },
];

/** Stands in for the vendor's central login server, which knows the members of all tenants. */
export function loginPluginRoutes(app: Hono, { database }: Platform) {
  app.get(`${PLUGIN}/login_router.json`, (context) => {
    const member = findMember(database, context.req.query('input') ?? '');
    // The origin comes from the request, so the client is sent back to the host and port that it
    // has just used.
    const own = { app_name: 'Harbour & Pine', domain_name: new URL(context.req.url).origin };
    const others = member?.admin_level === 'super' ? OTHER_APPS : [];
    // An unknown member gets an empty list, not an error.
    return context.json({ sites: member ? [own, ...others] : [] });
  });

  app.post(`${PLUGIN}/public_user_create.json`, async (context) => {
    const { email = '', pw1 = '', pw2 } = await context.req.json<Record<string, string | undefined>>();
    if (!email.includes('@')) return context.json({ error: 'Please enter an email address.' });
    // This must come before the account is created, because the email address also becomes the
    // username.
    if (findMember(database, email)) {
      return context.json({ error: 'An account with this email address already exists. Please log in.' });
    }
    const problem = passwordProblem(pw1, pw2);
    if (problem) return context.json({ error: problem });
    const { sessionKey, sharedKey } = startSession(database, addNewcomer(database, email, pw1));
    return context.json({ new_user_info: { session_key: sessionKey, shared_key: sharedKey } });
  });

  app.post(`${PLUGIN}/contact_us_app.json`, async (context) => {
    const {
      email = '',
      name = '',
      helpWords = '',
    } = await context.req.json<Record<string, string | undefined>>();
    sendMail(database, {
      recipient: 'support@harbourpine.example',
      subject: `${name} is requesting access`,
      text: `${email}: ${helpWords}`,
    });
    return context.json({});
  });
}
