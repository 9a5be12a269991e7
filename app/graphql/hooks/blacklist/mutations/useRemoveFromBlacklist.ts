/*
 * Sends the removal of the entry whose id was given at render. The response carries `id` and
 * `deleted`, which lets Apollo update the cached record itself, so unlike adding, this needs no
 * `update` function.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  RemoveFromBlacklistMutation,
  RemoveFromBlacklistMutationVariables,
} from '__generated__/operations';

export const REMOVE_FROM_BLACKLIST: TypedDocumentNode<
  RemoveFromBlacklistMutation,
  RemoveFromBlacklistMutationVariables
> = gql`
  mutation RemoveFromBlacklist($id: Int!) {
    removeFromBlacklist(id: $id) {
      id
      deleted
    }
  }
`;

/** Unblocks an entry. It stays in the list, marked as removed. */
export function useRemoveFromBlacklist({ id }: { id: number }) {
  const [removeFromBlacklist, { loading, error }] = useMutation(REMOVE_FROM_BLACKLIST, { variables: { id } });
  return { removeFromBlacklist, loading, error };
}
