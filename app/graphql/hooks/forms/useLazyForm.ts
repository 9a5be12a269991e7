/*
 * Fetches a form on request; callers can await getForm's promise or read the latest answer from
 * data.
 */
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';
import { GET_FORM } from './getForm';

export function useLazyForm() {
  const [queryForm, { loading, error, data }] = useLazyQuery(GET_FORM);
  const getForm = useCallback(
    ({ formId }: { formId: number }) => queryForm({ variables: { formId } }),
    [queryForm],
  );
  return { getForm, loading, error, data: data?.getForm };
}
