/*
 * Sends a complete menu arrangement and caches the menu that comes back, so the editor sees the
 * server's version rather than the submitted one.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  UpdateMenuEditsInput,
  UpdateMenuFromEditMutation,
  UpdateMenuFromEditMutationVariables,
} from '__generated__/operations';
import { writeMenu } from 'app/graphql/hooks/menu/writeMenu';
import { useCallback } from 'react';

export const UPDATE_MENU_FROM_EDIT: TypedDocumentNode<
  UpdateMenuFromEditMutation,
  UpdateMenuFromEditMutationVariables
> = gql`
  mutation UpdateMenuFromEdit($input: UpdateMenuEditsInput!) {
    updateMenuFromEdit(input: $input)
  }
`;

/** Saves an administrator's changes to the menu for everybody. */
export function useUpdateMenuFromEdit() {
  const [mutate, { loading, error }] = useMutation(UPDATE_MENU_FROM_EDIT, {
    update: (cache, { data }) => writeMenu(cache, data?.updateMenuFromEdit),
  });
  const updateMenu = useCallback(
    async ({ order, parents, extend }: UpdateMenuEditsInput) => {
      // Only these three fields are passed on, since GraphQL rejects input fields that the schema
      // doesn't define. A failed save rejects, so callers can keep the editor open.
      await mutate({ variables: { input: { order, parents, extend } } });
    },
    [mutate],
  );
  return { updateMenu, loading, error };
}
