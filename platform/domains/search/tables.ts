/**
 * A saved search's row, which survives unfollowing because only `subscribed` changes.
 */
export interface SavedSearch {
  id: number;
  member_id: number;
  name: string;
  search_value: string;
  subscribed: 0 | 1;
  created: number;
}
