/*
 * Stores a few ready-made searches for members who are found by their username, so the members
 * have to be added first.
 */
import type { Database } from '../database';

/** The followed searches of members, as query strings of the search page. */
const SEARCHES: [username: string, name: string, searchValue: string][] = [
  ['ines', 'Life jackets', 'q=life%20jackets&adv_sort_relevance=1&'],
  ['ines', 'Everything about the galley', 'q=galley&'],
  ['greta', 'Repairs on the north pier', 'q=repairs%20north%20pier&adv_sort_relevance=1&'],
];

export function addSavedSearches(database: Database, today: number) {
  for (const [username, name, searchValue] of SEARCHES) {
    // Selecting from members supplies the id in the same statement. An unknown username selects no
    // row, so that search is left out without an error.
    database.run(
      `INSERT INTO saved_searches (member_id, name, search_value, created)
       SELECT id, ?, ?, ? FROM members WHERE username = ?`,
      name,
      searchValue,
      today,
      username,
    );
  }
}
