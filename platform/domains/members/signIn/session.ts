/*
 * Handles signing in with a local password and signing out. The client first asks how a username
 * signs in, then either follows the provider or posts the password here to receive the two session
 * keys. Signing out needs those keys in the headers, and it ends just that session.
 */
import type { Hono } from 'hono';
import type { Platform } from '../../../context';
import { phrases } from '../../settings/phrases';
import { endSession, findMember, memberWithPassword, startSession, viewerOf } from '../sessions';
import { providerOf, SIGN_OUT_PAGE } from './singleSignOn';

/** Signing in with a password, and signing out. */
export function sessionRoutes(app: Hono, { database }: Platform) {
  // The client sends the parameter twice: empty first, then with the username.
  app.get('/auth_servers/1/login.json', (context) => {
    // For `?usercheck=&usercheck=ann`, the last value is "ann".
    const member = findMember(database, context.req.queries('usercheck')?.at(-1) ?? '');
    const provider = member && providerOf(database, member.id);
    const settings = { webViewCapable: provider?.web_view_capable === 1 };
    // An unknown username is reported as local, just like a member without a provider.
    return context.json({ auth_servers: [provider ? { type: provider.type, settings } : { type: 'local' }] });
  });

  app.post('/login.json', async (context) => {
    const { username, password } = await context.req.json<{
      username?: string;
      password?: string | null;
    }>();
    const refuse = (error_msg?: string) => context.json({ params: { error_msg } });
    if (!password) return refuse(phrases.enter_password);
    const member = memberWithPassword(database, username ?? '', password);
    // Members with a provider are refused even if the password is right, and with the same message
    // as a wrong password or unknown username.
    if (!member || providerOf(database, member.id)) return refuse('That username and password do not match.');
    const { sessionKey, sharedKey } = startSession(database, member.id);
    return context.json({
      auth_info: { session_key: sessionKey, shared_key: sharedKey, redirect_url: '/' },
    });
  });

  app.delete('/login', (context) => {
    const headers = context.req.header();
    const member = viewerOf(database, headers);
    if (!member) return context.json({ error: 'This session has ended.' }, 401);
    endSession(database, {
      sessionKey: headers['x-zelto-session-key'] ?? '',
      sharedKey: headers['x-zelto-shared-key'] ?? '',
    });
    // Members with a provider also get the address where the provider forgets them; otherwise its
    // cookie could sign them in again without a password.
    const logoutUrl = providerOf(database, member.id) && new URL(SIGN_OUT_PAGE, context.req.url).href;
    return context.json({ logoutUrl });
  });
}
