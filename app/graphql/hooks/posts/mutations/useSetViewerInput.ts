import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SetViewerInputMutation, SetViewerInputMutationVariables } from '__generated__/operations';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { refetchResponseStats } from './refetchResponseStats';
import { withFormValue } from './withFormValue';

export const SET_VIEWER_INPUT: TypedDocumentNode<SetViewerInputMutation, SetViewerInputMutationVariables> =
  gql`
  mutation setViewerInput($input: SetViewerInputInput!) {
    setViewerInput(input: $input) {
      id
      content {
        id
        form
      }
      typeSpecificProps
    }
  }
`;

/** Gives the member's own answer to a post, at once on screen; a refusal takes it back and says so. */
export function useSetViewerInput({ postId, formFieldId }: { postId: number; formFieldId: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(SET_VIEWER_INPUT);
  const readPost = useCachedPost(postId);
  const setViewerInput = useCallback(
    async (value: number | string) => {
      const post = readPost();
      const answer = await mutate({
        variables: { input: { postId, formFieldId, value } },
        optimisticResponse: post && {
          setViewerInput: withFormValue(post, 'viewer_input', { viewer_input: value }),
        },
      });
      if (answer.data) refetchResponseStats(client, postId);
      return answer;
    },
    [client, formFieldId, mutate, postId, readPost],
  );
  return { setViewerInput, loading, error };
}
