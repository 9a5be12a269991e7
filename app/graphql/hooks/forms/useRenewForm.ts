import { useApolloClient } from '@apollo/client/react';
import { renew } from 'app/graphql/client/renew';
import { useCallback } from 'react';
import { GET_FORM } from './getForm';

/** Refetches a form before it is filled in, since an administrator may have changed it. */
export function useRenewForm() {
  const client = useApolloClient();
  return useCallback(
    (formId: number) => void renew(client, { query: GET_FORM, variables: { formId } }),
    [client],
  );
}
