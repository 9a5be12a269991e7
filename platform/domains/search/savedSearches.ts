/*
 * Looks up, follows and unfollows the viewer's saved searches. The resolvers find their rows
 * through findSaved, which binds each query to the viewer's member id, so the updates by row id
 * alone stay within that member's rows. Unfollowing clears a flag and keeps the row, so the search
 * can be followed again.
 */
import type { SavedSearchInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { savedSearchRecord } from './records';
import type { SavedSearch } from './tables';

/** Finds a saved search by its id or its query. */
function findSaved({ id, searchValue }: SavedSearchInput, { database, viewer }: Context) {
  return id
    ? database.one<SavedSearch>('SELECT * FROM saved_searches WHERE member_id = ? AND id = ?', viewer.id, id)
    : database.one<SavedSearch>(
        'SELECT * FROM saved_searches WHERE member_id = ? AND search_value = ?',
        viewer.id,
        searchValue ?? '',
      );
}

export const savedSearchQueries = {
  getSavedSearch: ({ input }: { input: SavedSearchInput }, context: Context) => {
    const saved = findSaved(input, context);
    return saved ? savedSearchRecord(saved, context) : null;
  },
};

export const savedSearchMutations = {
  /** Following a search again keeps its place in the list and updates its name. */
  subscribeToSearch: ({ input }: { input: SavedSearchInput }, context: Context) => {
    const { database, viewer } = context;
    const name = input.name?.trim() || refuse('Enter a name for the search.');
    // Passes on only the query, so an id in the input is ignored and a query that is already saved
    // finds its row instead of adding a second one.
    const known = findSaved({ searchValue: input.searchValue }, context);
    const id =
      known?.id ??
      database.run(
        'INSERT INTO saved_searches (member_id, name, search_value, created) VALUES (?, ?, ?, ?)',
        viewer.id,
        name,
        input.searchValue ?? '',
        now(),
      );
    // Runs for new rows as well, since the insert doesn't set `subscribed`.
    database.run('UPDATE saved_searches SET name = ?, subscribed = 1 WHERE id = ?', name, id);
    return savedSearchRecord(findSaved({ id: String(id) }, context) as SavedSearch, context);
  },

  unsubscribeFromSearch: ({ input }: { input: SavedSearchInput }, context: Context) => {
    const saved = findSaved(input, context) ?? refuse('This saved search no longer exists.');
    context.database.run('UPDATE saved_searches SET subscribed = 0 WHERE id = ?', saved.id);
    // The row was read before the update, so the copy has to carry the new flag.
    return savedSearchRecord({ ...saved, subscribed: 0 }, context);
  },
};
