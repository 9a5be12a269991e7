/*
 * Reads and changes the settings that administrators manage. The show/hide values form one JSON
 * object under a single settings name, while the sources for signing in and syncing have their own
 * tables, whose rows are reshaped for the client. Changing anything and listing the sources start
 * with requireAdmin; reading the show/hide values doesn't.
 */
import type { AddLdapAuthInput, SetShowHideSettingInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { isAppAdmin } from '../rooms/rights';
import { type AuthSource, readSetting, type SyncSource, saveSetting } from './tables';

const SHOW_HIDE = 'show_hide';

function requireAdmin({ viewer }: Context) {
  if (!isAppAdmin(viewer)) refuse('Only administrators can do that.');
}

export function getShowHideSettings(_: unknown, { database }: Context) {
  return { id: 1, settings: readSetting<object>(database, SHOW_HIDE) ?? {} };
}

export function setShowHideSetting({ input }: { input: SetShowHideSettingInput }, context: Context) {
  requireAdmin(context);
  const { settings } = getShowHideSettings(undefined, context);
  // Saving replaces the whole object, so the stored values have to be spread in first. With `{a:
  // 1}` stored, setting b to 2 saves `{a: 1, b: 2}`; a name that is already there gets the new
  // value.
  saveSetting(context.database, SHOW_HIDE, { ...settings, [input.name]: input.value });
  return getShowHideSettings(undefined, context);
}

function authRecord({ id, name, type, user_count, props }: AuthSource) {
  return { id, name, type, userCount: user_count, typeSpecificProps: JSON.parse(props) };
}

export function getExternalSyncSettings(_: unknown, context: Context) {
  requireAdmin(context);
  const { database } = context;
  return {
    authSettings: database.all<AuthSource>('SELECT * FROM auth_sources ORDER BY id').map(authRecord),
    syncSettings: database
      .all<SyncSource>('SELECT * FROM sync_sources ORDER BY id')
      .map(({ last_activity, active, ...source }) => ({
        ...source,
        active: active === 1,
        lastActivityTimestamp: last_activity,
      })),
  };
}

/** The platform never connects to the directory, so it doesn't store the password. */
export function addLDAPAuth({ input }: { input: AddLdapAuthInput }, context: Context) {
  requireAdmin(context);
  // Keeps the password out of `props`, which is stored whole and later returned to the client by
  // authRecord.
  const { name, password, ...props } = input;
  if (!name.trim() || !props.ipAddress.trim() || !password)
    refuse('A name, an address and a password are needed.');
  const { database } = context;
  const id = database.run(
    "INSERT INTO auth_sources (name, type, props) VALUES (?, 'ldap', ?)",
    name,
    JSON.stringify(props),
  );
  // The insert leaves `user_count` to the table, so authRecord needs the row as it was stored.
  const source = database.one<AuthSource>('SELECT * FROM auth_sources WHERE id = ?', id);
  return source && authRecord(source);
}
