/*
 * Gives members the plug-ins that they can see and lets administrators manage all of them. Queries
 * for members start from `pluginsFor`, with options adapted by type, while management checks the
 * administrator's role and returns the full record with its access lists. Each change is saved
 * first, then releases pending posts and announces a changed menu. The routes answer under the
 * paths of external servers with simple pages.
 */
import { createHmac } from 'node:crypto';
import { html } from 'hono/html';
import type { UpdatePluginInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import type { Domain } from '../../domain';
import { page } from '../../page';
import { isAtLeast } from '../members/rights';
import type { Member } from '../members/tables';
import { menuChanged } from '../menu/events';
import { linksOf } from '../menu/links';
import { releasePendingPosts } from '../posts/actions';
import { menuLinksFor } from './menuLinks';
import { addRoster } from './roster';
import type { Plugin, UserOrGroup } from './tables';
import { pluginsFor } from './visibility';

function requireAdministrator({ viewer }: Context) {
  if (!isAtLeast('app', viewer)) refuse('Only an administrator can manage plugins.');
}

/**
 * Checks the role before it looks for the row, so that others get the same refusal whether or not
 * the plug-in exists.
 */
function requirePlugin(context: Context, id: number) {
  requireAdministrator(context);
  return (
    context.database.one<Plugin>('SELECT * FROM plugins WHERE id = ?', id) ??
    refuse('This plugin no longer exists.')
  );
}

/**
 * Turns the stored JSON texts and the 0 or 1 of `active` into real values. An entry whose member
 * or group is gone keeps its type and id but has no name, since spreading a missing row adds
 * nothing.
 */
function managedRecord(plugin: Plugin, { database }: Context) {
  const { id, type, description, options, active, security, included, excluded } = plugin;
  /** Adds the names, so that the settings form can show who was chosen. */
  const named = (list: string) =>
    (JSON.parse(list) as UserOrGroup[]).map((entry) => ({
      ...entry,
      ...database.one<object>(
        entry.type === 'user'
          ? 'SELECT display_name AS displayName, avatar_src AS avatarSrc FROM members WHERE id = ?'
          : 'SELECT name FROM groups WHERE id = ?',
        entry.id,
      ),
    }));
  return {
    id,
    type,
    description,
    options: JSON.parse(options),
    isLegacy: type === 'Legacy',
    active: active === 1,
    acl: {
      security,
      includeUserGroupIds: named(included),
      excludeUserGroupIds: named(excluded),
    },
  };
}

/**
 * Drops the names that `managedRecord` adds, so that they are looked up afresh each time and a
 * renamed member or group doesn't keep an old name here.
 */
const idsOf = (list: unknown) =>
  JSON.stringify((list as UserOrGroup[]).map(({ type, id }) => ({ type, id })));

/** The part of a plug-in's options that members receive. */
function propsOf({ type, options }: Plugin, context: Context) {
  const props = JSON.parse(options);
  // Before an administrator has chosen links, the options aren't a list.
  if (type === 'HomeFeedApps') return Array.isArray(props) ? appLinks(props, context) : [];
  // The identity is spread last, so that it wins over stored options with the same names.
  if (type === 'InjectableScript' && props.type === 'intercomChat') {
    return { ...props, ...identityFor(context.viewer) };
  }
  return props;
}

function appLinks(entries: { t: string; id: number | string }[], context: Context) {
  const links = linksOf(context);
  // Keeps the administrator's order and leaves out entries without a matching link for this
  // member. An entry `{ t: 'room', id: 12 }` looks for the link "l12", one of another type for
  // "12".
  return entries
    .map(({ t, id }) => links.find((link) => link.id === (t === 'room' ? `l${id}` : String(id))))
    .filter((link) => link !== undefined);
}

/** The hash proves to the chat service that the email address is really the member's. Its secret is a setting. */
function identityFor({ email }: Member) {
  // Without the setting, no hash is calculated, but the email address is still passed on.
  const secret = process.env.CHAT_WIDGET_SECRET;
  return { email, userHash: secret ? createHmac('sha256', secret).update(email).digest('hex') : '' };
}

/**
 * Makes both mutations from one function, so that turning a plug-in on and off has the same checks
 * and effects.
 */
const setActive =
  (active: 0 | 1) =>
  ({ pluginId }: { pluginId: number }, context: Context) => {
    const plugin = requirePlugin(context, pluginId);
    context.database.run('UPDATE plugins SET active = ? WHERE id = ?', active, pluginId);
    releasePendingPosts(context);
    context.events.publish(menuChanged, {});
    // The row was read before the update, so the new `active` is laid over it instead of reading
    // it again.
    return managedRecord({ ...plugin, active }, context);
  };

export const plugins: Domain = {
  queries: {
    getPlugins: (_: unknown, context: Context) =>
      pluginsFor(context).map((plugin) => ({
        id: plugin.id,
        type: plugin.type,
        description: plugin.description,
        // Stays a function, so that options are parsed and links are looked up only when it is
        // called.
        typeSpecificProps: () => propsOf(plugin, context),
      })),

    getAllPlugins: (_: unknown, context: Context) => {
      requireAdministrator(context);
      // Reads the table directly instead of through `pluginsFor`, so that inactive plug-ins are
      // listed and can be turned on again.
      return context.database
        .all<Plugin>('SELECT * FROM plugins ORDER BY id')
        .map((plugin) => managedRecord(plugin, context));
    },

    getMenuPluginSettings: (_: unknown, context: Context) => menuLinksFor(context),
  },

  mutations: {
    setPluginActive: setActive(1),
    setPluginInactive: setActive(0),

    updatePlugin: ({ input }: { input: UpdatePluginInput }, context: Context) => {
      const plugin = requirePlugin(context, input.pluginId);
      // Missing fields keep their stored values. An empty list of members and groups isn't
      // missing: it is truthy and replaces the stored one with `[]`.
      const { security, includeUserGroupIds, excludeUserGroupIds } = input.acl ?? {};
      context.database.run(
        'UPDATE plugins SET options = ?, type = ?, security = ?, included = ?, excluded = ? WHERE id = ?',
        input.options === undefined ? plugin.options : JSON.stringify(input.options),
        input.type ?? plugin.type,
        security ?? plugin.security,
        includeUserGroupIds ? idsOf(includeUserGroupIds) : plugin.included,
        excludeUserGroupIds ? idsOf(excludeUserGroupIds) : plugin.excluded,
        plugin.id,
      );
      // This and the event come after the update, so that whatever they cause to be read is
      // already the new state.
      releasePendingPosts(context);
      context.events.publish(menuChanged, {});
      return managedRecord(requirePlugin(context, plugin.id), context);
    },
  },

  // Pages of external servers, which the app shows in iframes.
  routes: (app, platform) => {
    addRoster(app, platform);
    // The page may contain slashes but must end in .php or .html. The roster's path ends in
    // "start", so this pattern doesn't catch it.
    app.get('/plugincore/index.php/plugins/:plugin/:page{.+\\.(?:php|html)}', (context) =>
      context.html(page('Plugin server', html`<p>This page comes from the plugin server.</p>`)),
    );
    app.get('/documentation/', (context) =>
      context.html(page('Documentation', html`<p>This page comes from the maker’s documentation.</p>`)),
    );
    app.get('/support/tickets/new', (context) =>
      context.html(page('New ticket', html`<p>This page comes from the help desk.</p>`)),
    );
  },
};
