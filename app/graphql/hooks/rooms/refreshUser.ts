import { GET_USER } from 'app/graphql/hooks/user/query/useUser';

/**
 * For `refetchQueries` of what changes the member's own rooms: the current user's record lists those in the home feed
 * and those that they administer. Named with its query, it loads beside the record on screen instead of replacing it
 * by a loader.
 */
export const refreshUser = [{ query: GET_USER }];
