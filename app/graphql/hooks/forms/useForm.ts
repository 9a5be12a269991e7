import { useQuery } from '@apollo/client/react';
import { GET_FORM } from './getForm';

/** The fields of a post's or profile's form. */
export function useForm({ formId }: { formId: number }) {
  const { loading, error, data } = useQuery(GET_FORM, { variables: { formId } });
  return { loading, error, data: data?.getForm };
}
