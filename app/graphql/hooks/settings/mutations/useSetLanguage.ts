import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { SetLanguageMutation, SetLanguageMutationVariables } from '__generated__/operations';
import { useCallback } from 'react';

const SET_LANGUAGE: TypedDocumentNode<SetLanguageMutation, SetLanguageMutationVariables> = gql`
  mutation SetLanguage($code: String!) {
    setLanguage(code: $code)
  }
`;

/** Sets the member's language, such as "en-US". Its phrases load with the next start of the app. */
export function useSetLanguage() {
  const [mutate, { loading, error }] = useMutation(SET_LANGUAGE);
  const setLanguage = useCallback((code: string) => mutate({ variables: { code } }), [mutate]);
  return { setLanguage, loading, error };
}
