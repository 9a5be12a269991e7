/*
 * Sends the mutation that adds an LDAP source and has Apollo run the query for the external sync
 * settings again. The new source reaches the list through that refetch, not through a manual cache
 * update.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  AddLdapAuthInput,
  AddLdapAuthMutation,
  AddLdapAuthMutationVariables,
} from '__generated__/operations';
import { GET_EXTERNAL_SYNC_SETTINGS } from 'app/graphql/hooks/settings/query/useExternalSyncSettings';
import { useCallback } from 'react';

const ADD_LDAP_AUTH: TypedDocumentNode<AddLdapAuthMutation, AddLdapAuthMutationVariables> = gql`
  mutation AddLDAPAuth($input: AddLDAPAuthInput!) {
    addLDAPAuth(input: $input) {
      id
      name
      type
      userCount
      typeSpecificProps
    }
  }
`;

/** Adds a directory server whose accounts can sign in. The list of sources updates. */
export function useAddLDAPAuth() {
  const [mutate, { loading, error }] = useMutation(ADD_LDAP_AUTH, {
    refetchQueries: [GET_EXTERNAL_SYNC_SETTINGS],
  });
  // Wraps the input as the mutation's variables. The callback stays the same between renders, so
  // it can be an effect's dependency.
  const addLDAP = useCallback((input: AddLdapAuthInput) => mutate({ variables: { input } }), [mutate]);
  return { addLDAP, loading, error };
}
