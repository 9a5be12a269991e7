/*
 * Saves which list a member's home page opens with. The chosen list type is sent with the bound
 * member id, and the reply returns the stored choice with the record's id, so that the cache can
 * take it over.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { HomefeedListType } from '__generated__/globalTypes';
import type {
  SetUserClientHomefeedSettingsMutation,
  SetUserClientHomefeedSettingsMutationVariables,
} from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const SET_USER_CLIENT_HOMEFEED_SETTINGS: TypedDocumentNode<
  SetUserClientHomefeedSettingsMutation,
  SetUserClientHomefeedSettingsMutationVariables
> = gql`
  mutation SetUserClientHomefeedSettings($input: UserClientHomefeedSettingsInput!) {
    setUserClientHomefeedSettings(input: $input) {
      id
      homefeedList
    }
  }
`;

/** Sets the list that the home page opens with. */
export function useSetUserClientHomefeedSettings({ userId }: { userId: number }) {
  // The member id is part of the queue name: member 7 gets "home page of 7", apart from the
  // account and notification queues.
  const [mutate, { loading, error }] = useMutation(SET_USER_CLIENT_HOMEFEED_SETTINGS, {
    context: { ...IDEMPOTENT, queue: `home page of ${userId}` },
  });
  // Keeps its identity until mutate or userId changes, so it can be listed in effect dependencies.
  const setUserClientHomefeedSettings = useCallback(
    (homefeedList: HomefeedListType) => mutate({ variables: { input: { userId, homefeedList } } }),
    [mutate, userId],
  );
  return { setUserClientHomefeedSettings, loading, error };
}
