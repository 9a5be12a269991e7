/*
 * Adds one directory for signing in and two sources for importing members, one of them switched
 * off.
 */
import { now } from '../context';
import type { Database } from '../database';

/** External directories for signing in and for importing members. */
export function addSources(database: Database) {
  // Stored as one JSON text in props, with the port as a string.
  const directory = {
    ipAddress: '10.0.4.2',
    port: '636',
    username: 'cn=reader',
    searchDomainBase: 'dc=crew',
  };
  database.run(
    "INSERT INTO auth_sources (name, type, user_count, props) VALUES ('Boatyard directory', 'ldap', 34, ?)",
    JSON.stringify(directory),
  );
  for (const [name, active, hoursAgo] of [
    ['Payroll', 1, 2],
    ['Summer staff', 0, 2400],
  ] as const) {
    // The second source was last active 2400 hours, or 100 days, ago.
    database.run(
      'INSERT INTO sync_sources (name, active, last_activity) VALUES (?, ?, ?)',
      name,
      active,
      now() - hoursAgo * 3600,
    );
  }
}
