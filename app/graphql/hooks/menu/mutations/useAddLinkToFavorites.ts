/*
 * Adds one link to the favorites and puts the menu that the server returns into the cache, so
 * useMenu shows the change without a refetch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  AddLinkToFavoritesMutation,
  AddLinkToFavoritesMutationVariables,
} from '__generated__/operations';
import { writeMenu } from 'app/graphql/hooks/menu/writeMenu';

export const ADD_LINK_TO_FAVORITES: TypedDocumentNode<
  AddLinkToFavoritesMutation,
  AddLinkToFavoritesMutationVariables
> = gql`
  mutation AddLinkToFavorites($id: String!) {
    addLinkToFavorites(id: $id)
  }
`;

export function useAddLinkToFavorites({ id }: { id: string }) {
  const [addLink, { loading, error }] = useMutation(ADD_LINK_TO_FAVORITES, {
    variables: { id },
    // Without data, writeMenu does nothing and the cached menu stays as it was.
    update: (cache, { data }) => writeMenu(cache, data?.addLinkToFavorites),
  });
  return { addLink, loading, error };
}
