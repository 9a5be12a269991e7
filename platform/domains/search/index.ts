/*
 * Connects the search features to the rest of the app: queries and mutations are registered by
 * name, and the plain HTTP routes for legacy search and calendar export are added to the server.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { memberById } from '../members/records';
import { searchForEvents } from './calendar';
import { serveCalendars } from './calendarExport';
import { searchEntities } from './entities';
import { serveLegacySearch } from './legacySearch';
import { getSearchResults } from './results';
import { savedSearchMutations, savedSearchQueries } from './savedSearches';

export const search: Domain = {
  queries: {
    search: searchEntities,
    searchForEvents,
    getSearchResults,
    // Ignores spaces around the address but otherwise needs an exact match with a valid one. The
    // result is null if there is none.
    searchForMemberByEmail: ({ email }: { email: string }, context: Context) => {
      const member = context.database.one<{ id: number }>(
        'SELECT member_id AS id FROM member_emails WHERE valid AND address = ?',
        email.trim(),
      );
      return member ? memberById(context, member.id) : null;
    },
    ...savedSearchQueries,
  },
  mutations: savedSearchMutations,
  routes: (app, platform) => {
    serveLegacySearch(app, platform);
    serveCalendars(app, platform);
  },
};
