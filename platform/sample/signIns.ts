import { randomBytes } from 'node:crypto';
import type { Database } from '../database';
import { findMember, hashPassword } from '../domains/members/sessions';
import { SAMPLE_PASSWORD } from './people';

/**
 * Members who sign in through an external identity provider. The second one's provider allows the phone app's web
 * view.
 */
const SINGLE_SIGN_ON = [
  { username: 'oskar', type: 'saml20sp', webViewCapable: 0 },
  { username: 'priya', type: 'googleoauth2', webViewCapable: 1 },
];

/** A new colleague whose account can be claimed at `/claim`. */
export const UNCLAIMED = { employeeId: 'HP-2041', dateOfBirth: '1990-07-04', name: 'Marisol Quintero' };

/** Gives some members other ways to sign in than a password. */
export function addWaysToSignIn(database: Database) {
  for (const { username, type, webViewCapable } of SINGLE_SIGN_ON) {
    const id = findMember(database, username)?.id ?? null;
    database.run('INSERT INTO single_sign_on VALUES (?, ?, ?)', id, type, webViewCapable);
  }
  const { employeeId, dateOfBirth, name } = UNCLAIMED;
  const id = database.run(
    'INSERT INTO members (username, email, password, display_name, alias) VALUES (?, ?, ?, ?, ?)',
    employeeId,
    `${employeeId}@harbourpine.example`,
    hashPassword(randomBytes(16).toString('hex')),
    name,
    'marisol',
  );
  database.run('INSERT INTO unclaimed_members VALUES (?, ?)', id, dateOfBirth);
  addVendorSupport(database);
}

/** The vendor's support account, which the client knows by its username. It belongs to no room. */
function addVendorSupport(database: Database) {
  database.run(
    `INSERT INTO members (username, email, password, display_name, alias, admin_level)
     VALUES ('deskhelper', 'deskhelper@taluvren.example', ?, 'Remote Helper', 'deskhelper', 'super')`,
    hashPassword(SAMPLE_PASSWORD),
  );
}
