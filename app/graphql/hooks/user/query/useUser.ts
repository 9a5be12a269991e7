import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetMySettingsQuery, GetMySettingsQueryVariables } from '__generated__/operations';
import { isLoggedIn } from 'app/_helpers/auth';
import { useSharedQuery } from 'app/graphql/client/useSharedQuery';

export const GET_USER: TypedDocumentNode<GetMySettingsQuery, GetMySettingsQueryVariables> = gql`
  query GetMySettings {
    getMySettings {
      id
      displayName
      avatarSrc
      roomsIdsAdminOf
      homefeedRoomIds
      adminLevel
      external
      email
      groupIds
      alias
      username
      disabled
    }
  }
`;

/**
 * The signed-in member, if any. The app shell waits for the first response, so its screens find the record in the
 * cache.
 */
export function useUser() {
  const { loading, error, data } = useSharedQuery(GET_USER, { skip: !isLoggedIn() });
  return { loading, error, data: data?.getMySettings };
}
