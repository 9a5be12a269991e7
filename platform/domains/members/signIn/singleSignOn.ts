import type { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { html, raw } from 'hono/html';
import type { Platform } from '../../../context';
import type { Database } from '../../../database';
import { page } from '../../../page';
import { makeSecret } from '../../../secrets';
import { findMember, memberWithPassword, type SessionKeys, startSession } from '../sessions';

const PROVIDER = '/sign_on_provider';
const PROVIDER_COOKIE = 'provider_visit';
export const SIGN_OUT_PAGE = `${PROVIDER}/sign_out`;

/** A single sign-on in progress. */
interface SignOn {
  username: string;
  /** Whether the provider has confirmed the member's identity. */
  isConfirmed: boolean;
  /** The phone app's own URL scheme, when the sign-on runs in the phone's browser. */
  appScheme?: string;
}

export function providerOf(database: Database, memberId: number) {
  return database.one<{ type: string; web_view_capable: 0 | 1 }>(
    'SELECT type, web_view_capable FROM single_sign_on WHERE member_id = ?',
    memberId,
  );
}

/** The single sign-on flow. The routes below PROVIDER stand in for an external identity provider. */
export function singleSignOnRoutes(app: Hono, { database }: Platform) {
  const signOns = new Map<string, SignOn>();
  /** Members whom the identity provider remembers, by the value of its cookie. */
  const remembered = new Map<string, string>();
  const backToApp = (id: string) => `/login/signed_on?id=${id}`;

  app.get('/login', (context) => {
    const { method, username = '', tmpnativebackloadurl: appScheme } = context.req.query();
    // Without `method`, the path belongs to the client.
    if (method !== 'POST') return context.notFound();
    // Any other URL scheme could hand the session to a foreign app.
    if (appScheme && !/^com[a-z\d]+$/.test(appScheme)) return context.text('Unknown app.', 400);
    const id = makeSecret();
    signOns.set(id, { username, isConfirmed: false, appScheme });
    return context.redirect(`${PROVIDER}?id=${id}`);
  });

  app.get(PROVIDER, (context) => {
    const id = context.req.query('id') ?? '';
    const signOn = signOns.get(id);
    if (!signOn) return context.html(tooLate(), 404);
    if (remembered.get(getCookie(context, PROVIDER_COOKIE) ?? '') === signOn.username) {
      signOn.isConfirmed = true;
      return context.redirect(backToApp(id));
    }
    return context.html(passwordPage(id, signOn.username));
  });

  app.post(PROVIDER, async (context) => {
    const { id = '', password } = await context.req.parseBody<Record<string, string>>();
    const signOn = signOns.get(id);
    if (!signOn) return context.html(tooLate(), 404);
    if (!memberWithPassword(database, signOn.username, password ?? '')) {
      return context.html(passwordPage(id, signOn.username, 'The password is incorrect.'), 403);
    }
    signOn.isConfirmed = true;
    const visit = makeSecret();
    remembered.set(visit, signOn.username);
    setCookie(context, PROVIDER_COOKIE, visit, { httpOnly: true, path: PROVIDER });
    return context.redirect(backToApp(id));
  });

  app.get(SIGN_OUT_PAGE, (context) => {
    remembered.delete(getCookie(context, PROVIDER_COOKIE) ?? '');
    return context.html(page('Signed out', html`<p>You are signed out of Northlight ID.</p>`));
  });

  app.get('/login/signed_on', (context) => {
    const id = context.req.query('id') ?? '';
    const signOn = signOns.get(id);
    signOns.delete(id);
    if (!signOn) return context.html(tooLate(), 404);
    const member = signOn.isConfirmed ? findMember(database, signOn.username) : undefined;
    const keys = member && !member.disabled ? startSession(database, member.id) : undefined;
    if (signOn.appScheme) {
      const { origin } = new URL(context.req.url);
      return context.html(openAppPage(appLink(signOn.appScheme, origin, keys)));
    }
    if (!keys) return context.redirect('/login');
    setCookie(context, 'session_key', keys.sessionKey);
    setCookie(context, 'shared_key', keys.sharedKey);
    return context.redirect('/');
  });
}

function appLink(scheme: string, origin: string, keys?: SessionKeys) {
  const query: Record<string, string> = keys
    ? { session_key: keys.sessionKey, shared_key: keys.sharedKey, zelMainUrl: origin }
    : { error_msg: 'You left the sign-in page before you were signed in.' };
  return `${scheme}://signed_on?${new URLSearchParams(query)}`;
}

function passwordPage(id: string, username: string, error = '') {
  return page(
    'Northlight ID',
    html`<p>Sign in as <b>${username}</b> to continue to your organization.</p>
      <form method="post" action="${PROVIDER}">
        <input type="hidden" name="id" value="${id}" />
        <label>Password <input type="password" name="password" required autofocus /></label>
        ${error && html`<p role="alert">${error}</p>`}
        <button>Continue</button>
      </form>
      <p><a href="/login/signed_on?id=${id}">Cancel</a></p>`,
  );
}

function tooLate() {
  return page(
    'Please start again',
    html`<p>This sign-in has expired. <a href="/login">Sign in again</a></p>`,
  );
}

/**
 * Browsers ask before they open an app, so the page keeps a link to tap. The stand-in for the phone's shell opened
 * this page and reads the URL itself.
 */
function openAppPage(link: string) {
  return page(
    'Back to the app',
    html`<p><a href="${link}">Open the app</a></p>
      <script>
        const link = ${raw(JSON.stringify(link))};
        if (window.opener?.handleOpenURL) {
          window.opener.handleOpenURL(link);
          window.close();
        } else location.href = link;
      </script>`,
  );
}
