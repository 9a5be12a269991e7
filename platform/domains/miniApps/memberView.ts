/*
 * Keeps the menu plug-in through which members open an app in step with the app. The app's row
 * points to the plug-in by `plugin_id`, while title, icon, screen type and address are JSON in the
 * plug-in's `options` and the groups are in `included`. Writes happen in a transaction, and
 * `menuChanged` is published after it, so that listeners find the finished state.
 */
import { type Context, now } from '../../context';
import type { Group } from '../members/tables';
import { menuChanged } from '../menu/events';
import type { Plugin, UserOrGroup } from '../plugins/tables';
import { groupHit } from '../search/legacySearch';
import type { CloudAccount, MiniApp } from './tables';

interface Display {
  title: string;
  iconUrl: string;
  screenType: string;
}

/** Members open the app through a plug-in in their menu, which is created with the first member-facing setting. */
const pluginOf = ({ plugin_id }: MiniApp, { database }: Context) =>
  database.one<Plugin>('SELECT * FROM plugins WHERE id = ?', plugin_id);

export function displayOf(miniApp: MiniApp, context: Context) {
  const plugin = pluginOf(miniApp, context);
  if (!plugin) return;
  const { title, iconUrl, screenType } = JSON.parse(plugin.options) as Partial<Display>;
  // Pictures of the platform are stored without its origin, which is put back here;
  // `saveMemberView` removes it again. Other addresses pass unchanged.
  return { title, screenType, iconUrl: iconUrl?.replace(/^\/pictures\//, `${context.appOrigin}$&`) };
}

/** The groups whose members may open the app. */
export function groupsOfApp(miniApp: MiniApp, context: Context) {
  const plugin = pluginOf(miniApp, context);
  return ((plugin ? JSON.parse(plugin.included) : []) as UserOrGroup[]).flatMap(({ id }) => {
    const group = context.database.one<Group>('SELECT * FROM groups WHERE id = ?', id);
    return group ? [groupHit(group)] : [];
  });
}

export function saveMemberView(
  miniApp: MiniApp,
  account: CloudAccount,
  context: Context,
  { display, groupIds }: { display?: Display; groupIds?: number[] } = {},
) {
  const { database, appOrigin } = context;
  const known = pluginOf(miniApp, context);
  // Later entries win: defaults, then what is stored, then what is given now. The address comes
  // last so that stored options can't bring back an old endpoint.
  const options = {
    title: miniApp.name,
    screenType: 'wide',
    ...(known && JSON.parse(known.options)),
    ...(display && { ...display, iconUrl: display.iconUrl.replace(`${appOrigin}/pictures/`, '/pictures/') }),
    url: urlOfApp(miniApp, account),
  };
  database.transaction(() => {
    const id =
      known?.id ??
      database.run(
        "INSERT INTO plugins (type, description, active, security) VALUES ('MenuLink', ?, 1, 'custom')",
        miniApp.name,
      );
    // An empty list removes all groups, whereas a missing one keeps those that are stored.
    const included = groupIds
      ? JSON.stringify(groupIds.map((groupId) => ({ type: 'group', id: groupId })))
      : (known?.included ?? '[]');
    database.run(
      'UPDATE plugins SET options = ?, included = ? WHERE id = ?',
      JSON.stringify(options),
      included,
      id,
    );
    database.run('UPDATE mini_apps SET plugin_id = ? WHERE id = ?', id, miniApp.id);
  });
  context.events.publish(menuChanged, {});
}

export function deleteApp({ id, plugin_id }: MiniApp, { database, events }: Context) {
  database.transaction(() => {
    // The row stays, with the time of deletion, so that the console can show the app until
    // `isGone` holds. Members lose the menu entry at once.
    database.run('UPDATE mini_apps SET deleted = ?, plugin_id = NULL WHERE id = ?', now(), id);
    database.run('DELETE FROM plugins WHERE id = ?', plugin_id);
  });
  events.publish(menuChanged, {});
}

export const urlOfApp = ({ endpoint }: MiniApp, { domain }: CloudAccount) => `https://${domain}/${endpoint}`;
