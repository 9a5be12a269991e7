import { useApolloClient } from '@apollo/client/react';
import { renew } from 'app/graphql/client/renew';
import { useCallback } from 'react';
import { GET_FORM } from './getForm';

/** Brings a form up to date for whoever writes with it, since administrators may have changed it meanwhile. */
export function useRenewForm() {
  const client = useApolloClient();
  return useCallback(
    (formId: number) => void renew(client, { query: GET_FORM, variables: { formId } }),
    [client],
  );
}
