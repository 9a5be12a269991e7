/*
 * Loads the synced client settings and returns an object even before they arrive, so callers can
 * read fields without checking the object itself.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetClientSettingsQuery, GetClientSettingsQueryVariables } from '__generated__/operations';

export const GET_USER_CLIENT_SETTING: TypedDocumentNode<
  GetClientSettingsQuery,
  GetClientSettingsQueryVariables
> = gql`
  query GetClientSettings($userId: Int) {
    getUserClientSettings(userId: $userId) {
      id
      tutorials
      rooms
      homefeedList
      termsAndConditionsAccepted
      redesignTutorials {
        type
        value
      }
    }
  }
`;

type ClientSettings = GetClientSettingsQuery['getUserClientSettings'];

/**
 * Partial makes callers handle missing fields: useUserClientTutorialSettings reads
 * redesignTutorials with optional chaining for this reason.
 */
const UNKNOWN: Partial<ClientSettings> = {};

/** Settings of the client that are synced between a member's devices. Without an id, those of the signed-in member. */
export function useUserClientSettings(member?: { userId?: number }) {
  // Without a member the variables are undefined, which the query allows because its userId is
  // nullable.
  const { loading, error, data } = useQuery(GET_USER_CLIENT_SETTING, { variables: member });
  const settings: Partial<ClientSettings> = data?.getUserClientSettings ?? UNKNOWN;
  return { loading, error, data: settings };
}
