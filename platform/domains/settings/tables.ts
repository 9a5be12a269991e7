/*
 * Describes the rows of the source tables and keeps single settings as JSON text under a name.
 */
import type { Database } from '../../database';

export interface AuthSource {
  id: number;
  name: string;
  type: string;
  user_count: number;
  props: string;
}

export interface SyncSource {
  id: number;
  name: string;
  active: 0 | 1;
  last_activity: number;
}

/** Reads one value of `settings`, or undefined if it was never saved. */
export function readSetting<Value>(database: Database, name: string) {
  const row = database.one<{ value: string }>('SELECT value FROM settings WHERE name = ?', name);
  // The type argument is only a cast, so callers have to ask for the type that they saved.
  return row && (JSON.parse(row.value) as Value);
}

export function saveSetting(database: Database, name: string, value: unknown) {
  database.run('INSERT OR REPLACE INTO settings VALUES (?, ?)', name, JSON.stringify(value));
}
