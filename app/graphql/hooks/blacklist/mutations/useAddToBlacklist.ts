/*
 * Sends the text to the server and appends the returned entry to the cached list, so that
 * `useBlacklist` shows it without a refetch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AddToBlacklistMutation, AddToBlacklistMutationVariables } from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { GET_BLACKLIST } from 'app/graphql/hooks/blacklist/query/useBlacklist';
import { useCallback } from 'react';

export const ADD_TO_BLACKLIST: TypedDocumentNode<AddToBlacklistMutation, AddToBlacklistMutationVariables> =
  gql`
  mutation AddToBlacklist($text: String!) {
    addToBlacklist(text: $text) {
      id
      text
      type
      deleted
    }
  }
`;

/** Blocks mail from an email address, or from a whole domain such as "@example.com". */
export function useAddToBlacklist() {
  const [mutate, { loading, error }] = useMutation(ADD_TO_BLACKLIST, {
    update: (cache, { data }) => {
      const entry = data?.addToBlacklist;
      if (!entry) return;
      // Drops an entry with the same id before appending, so none appears twice: adding 3 to 1, 3,
      // 5 gives 1, 5, 3. If the list isn't cached yet, nothing is written.
      changeInOrder(cache, (latest) =>
        latest.updateQuery(
          { query: GET_BLACKLIST },
          (list) =>
            list && { getBlacklist: [...list.getBlacklist.filter(({ id }) => id !== entry.id), entry] },
        ),
      );
    },
  });
  const addToBlacklist = useCallback(
    async (text: string) => {
      // A rejected text makes this promise reject too, so the caller can show the server's
      // message.
      await mutate({ variables: { text } });
    },
    [mutate],
  );
  return { addToBlacklist, loading, error };
}
