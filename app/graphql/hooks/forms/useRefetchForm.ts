import { useApolloClient } from '@apollo/client/react';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { useCallback } from 'react';
import { GET_FORM } from './getForm';

/** Refetches a form before it is filled in, since an administrator may have changed it. */
export function useRefetchForm() {
  const client = useApolloClient();
  return useCallback(
    (formId: number) => void refetchQuietly(client, { query: GET_FORM, variables: { formId } }),
    [client],
  );
}
