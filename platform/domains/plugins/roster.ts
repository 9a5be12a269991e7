import type { Hono } from 'hono';
import { html } from 'hono/html';
import type { Platform } from '../../context';
import { page } from '../../page';
import { forMembers } from '../../rest';
import { makeSecret } from '../../secrets';

/** Stands in for an external tool with single sign-on: it tells the app which URL to open and with which ticket. */
export const ROSTER = '/plugincore/index.php/plugins/roster/start';

export function addRoster(app: Hono, platform: Platform) {
  /** The member whom each ticket signs in. A ticket works once. */
  const tickets = new Map<string, string>();

  app.get(
    ROSTER,
    forMembers(platform, (_request, { viewer }) => {
      const ticket = makeSecret();
      tickets.set(ticket, viewer.display_name);
      return { url: ROSTER, post_params: { ticket } };
    }),
  );

  app.post(ROSTER, async (context) => {
    const { ticket } = await context.req.parseBody();
    const name = tickets.get(String(ticket));
    tickets.delete(String(ticket));
    const greeting = name ? `Signed on as ${name}.` : 'Please open this page from the menu of the app.';
    return context.html(page('Crew roster', html`<p>${greeting}</p>`));
  });
}
