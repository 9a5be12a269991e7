/*
 * Manages the list of blocked senders, which administrators alone may read or change. Removing an
 * entry just sets its `deleted` flag; the query still returns it with that flag, and adding the
 * same text again clears it.
 */
import { type Context, refuse } from '../../context';
import { isAtLeast } from './rights';

interface BlacklistEntry {
  id: number;
  text: string;
  deleted: 0 | 1;
}

function requireAdministrator({ viewer }: Context) {
  if (!isAtLeast('team', viewer)) refuse('Only administrators can see blocked senders.');
}

function entryRecord({ id, text, deleted }: BlacklistEntry) {
  // The kind isn't stored but derived from the text: one that begins with "@" is a domain.
  return { id, text, type: text.startsWith('@') ? 'domain' : 'email', deleted: deleted === 1 };
}

function entryById({ database }: Context, id: number) {
  const entry = database.one<BlacklistEntry>('SELECT * FROM mail_blacklist WHERE id = ?', id);
  return entry ? entryRecord(entry) : refuse('This entry no longer exists.');
}

/** Email addresses, and domains with a leading "@", whose emails are rejected. */
export const blacklistQueries = {
  getBlacklist: (_: unknown, context: Context) => {
    requireAdministrator(context);
    return context.database.all<BlacklistEntry>('SELECT * FROM mail_blacklist ORDER BY id').map(entryRecord);
  },
};

export const blacklistMutations = {
  addToBlacklist: ({ text }: { text: string }, context: Context) => {
    requireAdministrator(context);
    const entry = text.trim().toLowerCase();
    // The part before the "@" may be empty, which makes the entry a domain. Spaces, commas and a
    // second "@" are refused.
    if (!/^[^\s@,]*@[^\s@,]+$/.test(entry)) refuse('Enter an email address, or a domain that starts with @.');
    // A removed entry still occupies its text, so adding it again revives that row under its old
    // id.
    context.database.run(
      'INSERT INTO mail_blacklist (text) VALUES (?) ON CONFLICT (text) DO UPDATE SET deleted = 0',
      entry,
    );
    // Looks the row up by its text, because after a conflict no new row exists whose id could be
    // used.
    const { id } = context.database.one<BlacklistEntry>(
      'SELECT * FROM mail_blacklist WHERE text = ?',
      entry,
    ) as BlacklistEntry;
    return entryById(context, id);
  },

  removeFromBlacklist: ({ id }: { id: number }, context: Context) => {
    requireAdministrator(context);
    // An unknown id changes no row, and `entryById` then refuses.
    context.database.run('UPDATE mail_blacklist SET deleted = 1 WHERE id = ?', id);
    return entryById(context, id);
  },
};
