import { GET_USER } from 'app/graphql/hooks/user/query/useUser';

/**
 * For `refetchQueries` of mutations that change the member's rooms: the signed-in member's record lists their rooms
 * in the home feed and those that they administer. With the query itself instead of its name, the screen doesn't show
 * a loader.
 */
export const refreshUser = [{ query: GET_USER }];
