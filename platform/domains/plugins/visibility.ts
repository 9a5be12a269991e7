/*
 * Maps each security level to a test of the viewer and runs the matching test on each active row.
 */
import type { Context } from '../../context';
import { groupsOf } from '../members/records';
import { isAtLeast } from '../members/rights';
import type { Plugin, UserOrGroup } from './tables';

/** The active plug-ins that the member may see, oldest first. */
export function pluginsFor({ database, viewer }: Context) {
  const groupIds = groupsOf(database, viewer).map(({ id }) => id);
  // The type decides which ids are compared: an entry for group 5 doesn't match user 5.
  const names = (list: string) =>
    (JSON.parse(list) as UserOrGroup[]).some(({ type, id }) =>
      type === 'user' ? id === viewer.id : groupIds.includes(id),
    );
  const admits: Record<Plugin['security'], (plugin: Plugin) => boolean> = {
    all: () => true,
    superAdmin: () => isAtLeast('super', viewer),
    appAdmin: () => isAtLeast('app', viewer),
    teamAdmin: () => isAtLeast('team', viewer),
    internal: () => !viewer.external,
    external: () => viewer.external === 1,
    // Exclusion wins: a member listed by id stays out if one of their groups is excluded.
    custom: ({ included, excluded }) => names(included) && !names(excluded),
  };
  return database
    .all<Plugin>('SELECT * FROM plugins WHERE active ORDER BY id')
    .filter((plugin) => admits[plugin.security](plugin));
}
