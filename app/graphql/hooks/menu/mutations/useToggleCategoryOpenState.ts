/*
 * Sends the wanted open state of one category to the server and leaves the cached menu alone.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { ToggleCategoryMutation, ToggleCategoryMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';

export const TOGGLE_CATEGORY_OPEN_STATE: TypedDocumentNode<
  ToggleCategoryMutation,
  ToggleCategoryMutationVariables
> = gql`
  mutation ToggleCategory($id: String!, $isOpen: Boolean!) {
    toggleCategoryOpenState(id: $id, isOpen: $isOpen) {
      id
      isOpen
    }
  }
`;

/** Saves whether a category is open. The menu itself doesn't wait for it. */
export function useToggleCategoryOpenState({ id, isOpen }: { id: string; isOpen: boolean }) {
  // The variables name a target state instead of a flip, so sending them twice ends the same. The
  // queue is named per category, for example "category sectionTeams".
  const [toggle, { loading, error }] = useMutation(TOGGLE_CATEGORY_OPEN_STATE, {
    variables: { id, isOpen },
    context: { ...IDEMPOTENT, queue: `category ${id}` },
  });
  return { toggle, loading, error };
}
