/*
 * Looks up a member's id by email address, on demand. The answer is available both from the
 * promise of the call and from the hook's `data`.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SearchForMemberByEmailQuery,
  SearchForMemberByEmailQueryVariables,
} from '__generated__/operations';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const SEARCH_FOR_MEMBER_BY_EMAIL: TypedDocumentNode<
  SearchForMemberByEmailQuery,
  SearchForMemberByEmailQueryVariables
> = gql`
  query SearchForMemberByEmail($email: String!) {
    searchForMemberByEmail(email: $email) {
      id
    }
  }
`;

/** Checks whether an email address already belongs to a member. */
export function useLazySearchForMemberByEmail() {
  const [searchLazily, { loading, error, data }] = useLazyQuery(SEARCH_FOR_MEMBER_BY_EMAIL);
  const searchForMemberByEmail = useCallback(
    (email: string) => searchLazily({ variables: { email } }),
    [searchLazily],
  );
  // Undefined until an answer arrives, and null if the address belongs to nobody, so callers must
  // not treat the two alike.
  return { searchForMemberByEmail, loading, error, data: data?.searchForMemberByEmail };
}
