/*
 * Mutation hook for accepting the terms, without a user id because it concerns the signed-in
 * member. The result carries `id` next to the flag, so Apollo merges it into the cached member and
 * components reading the flag update.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  AcceptTermsAndConditionsMutation,
  AcceptTermsAndConditionsMutationVariables,
} from '__generated__/operations';

export const ACCEPT_TERMS_AND_CONDITIONS: TypedDocumentNode<
  AcceptTermsAndConditionsMutation,
  AcceptTermsAndConditionsMutationVariables
> = gql`
  mutation AcceptTermsAndConditions {
    acceptTermsAndConditions {
      id
      termsAndConditionsAccepted
    }
  }
`;

/** Saves that the signed-in member has accepted the terms. */
export function useAcceptTermsAndConditions() {
  const [acceptTermsAndConditions, { loading, error }] = useMutation(ACCEPT_TERMS_AND_CONDITIONS);
  return { acceptTermsAndConditions, loading, error };
}
