import type { LegacySearchHit } from 'app/_components/MaterialSelect/Async/legacySearch';

/** One of the tenant's accounts at the cloud provider. */
export interface PlatformAccount {
  platform_account_id: number;
  account_name: string;
}

export interface MiniAppDatabaseInfo {
  database_url: string;
  database_port: number | string;
  username: string;
  password: string;
  database_name: string;
}

/** The rooms that were created with the app, by purpose. */
export type MiniAppRooms = Partial<Record<'chat' | 'help_desk' | 'training', number | string>>;

/** A group as the search returns it. */
export type MiniAppGroup = LegacySearchHit & { group_id?: number | string };

export interface MiniAppMetadata {
  initial_build_error?: string;
  /** The repository of a container app: host and path of the registry, without a scheme. */
  ecr_url?: string;
  ecr_image_url?: string;
  mysql_database_info?: MiniAppDatabaseInfo;
  postgresql_database_info?: MiniAppDatabaseInfo;
  rooms?: MiniAppRooms;
  /** The groups whose members can open the app. */
  groups?: MiniAppGroup[] | Record<string, MiniAppGroup>;
  app_url?: string | null;
}

/** A mini app as the server lists it. */
export interface MiniAppRecord {
  platform_app_id: number;
  app_name: string;
  /** "php" for an app in a container. All other apps are pages from a zip file. */
  type: string;
  /** "creating", "processing", "error", "ready" or "deleted". */
  status: string;
  metadata: MiniAppMetadata;
}

/** How members see the app. */
export interface MiniAppDisplayInfo {
  title?: string;
  iconUrl?: string;
  screenType?: string;
}

export interface MiniAppDetail {
  /** The state of the app's containers. */
  tasks?: { desiredCount?: number; pendingCount?: number; runningCount?: number; lastEvent?: string } | null;
  metadata: MiniAppMetadata;
  plugin_details?: { custom_config_code?: MiniAppDisplayInfo }[] | null;
}

export const groupsOf = ({ groups }: MiniAppMetadata) => Object.values(groups ?? {}) as MiniAppGroup[];

/** The path of the app below its account's domain. */
export function getAppEndPoint({ app_url }: MiniAppMetadata) {
  const path = (app_url ?? '').replace(/^(\w+:)?\/*[^/]*/, '').replace(/^\/+/, '');
  return path && `/${path}`;
}

export const getAppInfo = ({ plugin_details }: MiniAppDetail) =>
  plugin_details?.[0]?.custom_config_code ?? {};

export interface MiniAppRow {
  id: number;
  name: string;
  type: string;
  status: string;
  /** The container image, if it exists. */
  ecr_url?: string;
  mysql_database_info?: MiniAppDatabaseInfo;
  room_count: number;
  group_count: number;
}

export const toRow = ({
  platform_app_id,
  app_name,
  type,
  status,
  metadata = {},
}: MiniAppRecord): MiniAppRow => ({
  id: platform_app_id,
  name: app_name,
  type,
  status,
  ecr_url: metadata.ecr_image_url || undefined,
  mysql_database_info: metadata.mysql_database_info,
  room_count: Object.keys(metadata.rooms ?? {}).length,
  group_count: Object.keys(metadata.groups ?? {}).length,
});
