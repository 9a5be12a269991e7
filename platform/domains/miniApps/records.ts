/*
 * Builds what the console is told about an app from its row, its account and the simulated
 * provider's status. Lists use `appRecord`, which wraps the same metadata that a single app's
 * request returns.
 */
import type { Context } from '../../context';
import { groupsOfApp, urlOfApp } from './memberView';
import { statusOf } from './provider';
import type { CloudAccount, MiniApp } from './tables';

export const appRecord = (miniApp: MiniApp, account: CloudAccount, context: Context) => ({
  platform_app_id: miniApp.id,
  app_name: miniApp.name,
  type: miniApp.type,
  status: statusOf(miniApp),
  metadata: metadataOf(miniApp, account, context),
});

export function metadataOf(miniApp: MiniApp, account: CloudAccount, context: Context) {
  const { id, type, build_error, mysql_password, postgresql_password, rooms } = miniApp;
  const status = statusOf(miniApp);
  const registry = type === 'php' ? `registry.${account.domain}/mini-app-${id}` : undefined;
  // A missing password means that the app has no such database, and the entry is left out of the
  // JSON. App 7 gets `app_7` as both user and database name.
  const databaseInfo = (kind: string, port: number, password: string | null) =>
    password
      ? {
          database_url: `${kind}.${account.domain}`,
          database_port: port,
          username: `app_${id}`,
          password,
          database_name: `app_${id}`,
        }
      : undefined;
  // `createApp` stores a build error at once, so it is held back here until the status says that
  // the build has failed.
  return {
    initial_build_error: status === 'error' ? build_error : '',
    ecr_url: registry,
    ecr_image_url: status === 'ready' && registry ? `${registry}:latest` : undefined,
    mysql_database_info: databaseInfo('mysql', 3306, mysql_password),
    postgresql_database_info: databaseInfo('postgresql', 5432, postgresql_password),
    rooms: JSON.parse(rooms),
    groups: groupsOfApp(miniApp, context),
    app_url: urlOfApp(miniApp, account),
  };
}
