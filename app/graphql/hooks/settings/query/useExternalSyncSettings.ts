/*
 * Fetches the sign-in sources and the sync sources in one query. Callers can read both lists
 * without a null check, since empty ones stand in until a response arrives.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetExternalSyncSettingsQuery,
  GetExternalSyncSettingsQueryVariables,
} from '__generated__/operations';

export const GET_EXTERNAL_SYNC_SETTINGS: TypedDocumentNode<
  GetExternalSyncSettingsQuery,
  GetExternalSyncSettingsQueryVariables
> = gql`
  query GetExternalSyncSettings {
    getExternalSyncSettings {
      authSettings {
        id
        name
        type
        userCount
        typeSpecificProps
      }
      syncSettings {
        id
        name
        active
        lastActivityTimestamp
      }
    }
  }
`;

type ExternalSyncSettings = GetExternalSyncSettingsQuery['getExternalSyncSettings'];

/**
 * Lives outside the hook so that `data` stays the same object between renders, and effects that
 * depend on it don't run again.
 */
const NONE: Pick<ExternalSyncSettings, 'authSettings' | 'syncSettings'> = {
  authSettings: [],
  syncSettings: [],
};

/** The external sources of members and sign-ins. For administrators only. */
export function useExternalSyncSettings() {
  const { loading, error, data } = useQuery(GET_EXTERNAL_SYNC_SETTINGS);
  // Empty lists can thus also mean a pending or failed request, which `loading` and `error` tell
  // apart.
  return { loading, error, data: data?.getExternalSyncSettings ?? NONE };
}
