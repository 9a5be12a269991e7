import { skipToken, useQuery } from '@apollo/client/react';
import { GET_FORM } from './getForm';

/** The fields of a post's or profile's form. Sends no request without an id. */
export function useForm({ formId }: { formId: number | null | undefined }) {
  const { loading, error, data, refetch } = useQuery(
    GET_FORM,
    formId ? { variables: { formId } } : skipToken,
  );
  return { loading, error, data: data?.getForm, refetch };
}
