/*
 * Removes one link from the favorites. The id is bound when the hook is called, so removeLink
 * needs no arguments, and the server's answer replaces the cached menu.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RemoveLinkFromFavoritesMutation,
  RemoveLinkFromFavoritesMutationVariables,
} from '__generated__/operations';
import { writeMenu } from 'app/graphql/hooks/menu/writeMenu';

export const REMOVE_LINK_FROM_FAVORITES: TypedDocumentNode<
  RemoveLinkFromFavoritesMutation,
  RemoveLinkFromFavoritesMutationVariables
> = gql`
  mutation RemoveLinkFromFavorites($id: String!) {
    removeLinkFromFavorites(id: $id)
  }
`;

export function useRemoveLinkFromFavorites({ id }: { id: string }) {
  const [removeLink, { loading, error }] = useMutation(REMOVE_LINK_FROM_FAVORITES, {
    variables: { id },
    // The mutation returns the whole menu, so no list has to be edited here.
    update: (cache, { data }) => writeMenu(cache, data?.removeLinkFromFavorites),
  });
  return { removeLink, loading, error };
}
