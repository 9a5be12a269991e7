/**
 * Rows of cloud accounts and their mini apps; `managers`, `app_managers` and `rooms` hold JSON
 * text.
 */
export interface CloudAccount {
  id: number;
  name: string;
  domain: string;
  creator_id: number | null;
  managers: string;
  app_managers: string;
}

export interface MiniApp {
  id: number;
  account_id: number;
  name: string;
  type: 'php' | 'zip_frontend';
  endpoint: string;
  build_started: number;
  build_error: string;
  desired_tasks: number;
  tasks_before: number;
  tasks_changed: number;
  mysql_password: string | null;
  postgresql_password: string | null;
  rooms: string;
  plugin_id: number | null;
  /**
   * 0 as long as the app exists, then the time of its deletion.
   */
  deleted: number;
}
