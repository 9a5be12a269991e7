import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SetViewerInputMutation, SetViewerInputMutationVariables } from '__generated__/operations';
import { refetchQuietly } from 'app/graphql/client/refetchQuietly';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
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

/** The response to an event that takes a seat. */
export const ATTENDING = 'Attending';

/** Saves the member's own response to a post, with an optimistic update. */
export function useSetViewerInput({ postId, formFieldId }: { postId: number; formFieldId: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(SET_VIEWER_INPUT);
  const readPost = useCachedPost(postId);
  const setViewerInput = useCallback(
    async (value: number | string) => {
      const post = readPost();
      const response = await mutate({
        variables: { input: { postId, formFieldId, value } },
        context: { ...IDEMPOTENT, queue: `answer to ${postId}` },
        optimisticResponse: post && {
          setViewerInput: withFormValue(post, 'viewer_input', withAnswer(post.content.form, value)),
        },
      });
      if (response.data) void refetchResponseStats(client, postId);
      // Refetches the post: someone else may have taken the last seat, or only the response may have been lost.
      else void refetchQuietly(client, { query: GET_POST, variables: { postId } });
      return response;
    },
    [client, formFieldId, mutate, postId, readPost],
  );
  return { setViewerInput, loading, error };
}

interface Answered {
  viewer_input?: { value?: { viewer_input?: number | string; total_attending?: number } | null };
}

/** The optimistic form value. The number of free seats changes with the member's response. */
function withAnswer(form: unknown, response: number | string) {
  const value = (form as Answered | null)?.viewer_input?.value ?? {};
  const { viewer_input: before, total_attending: total } = value;
  const change = Number(response === ATTENDING) - Number(before === ATTENDING);
  return {
    ...value,
    viewer_input: response,
    ...(total !== undefined && { total_attending: total + change }),
  };
}
