/*
 * Fetches a stored file on demand: the hook sends no request when it renders, only when its
 * returned function is called with an id.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetAtomQuery, GetAtomQueryVariables } from '__generated__/operations';
import { ATOM_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/atomDetailsFields';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_ATOM: TypedDocumentNode<GetAtomQuery, GetAtomQueryVariables> = gql`
  ${ATOM_DETAILS_FIELDS}
  query GetAtom($atomId: Int!) {
    getAtom(atomId: $atomId) {
      ...atomDetailsFields
    }
  }
`;

/** Fetches a stored file by its id. */
export function useAtom() {
  const [queryAtom] = useLazyQuery(GET_ATOM);
  // `queryAtom` resolves to the query's data, so the file is read from it directly. A failed
  // request rejects the promise.
  const getAtom = useCallback(
    async (atomId: number) => (await queryAtom({ variables: { atomId } })).getAtom,
    [queryAtom],
  );
  return { getAtom };
}
