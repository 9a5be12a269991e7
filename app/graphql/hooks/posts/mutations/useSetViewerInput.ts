import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SetViewerInputMutation, SetViewerInputMutationVariables } from '__generated__/operations';
import { REPEATABLE } from 'app/graphql/client/lostAnswers';
import { renew } from 'app/graphql/client/renew';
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

/** The answer of an event that takes a seat. */
export const ATTENDING = 'Attending';

/** Gives the member's own answer to a post, at once on screen; a refusal takes it back and says so. */
export function useSetViewerInput({ postId, formFieldId }: { postId: number; formFieldId: number }) {
  const [mutate, { loading, error, client }] = useMutationWithOptimisticResponse(SET_VIEWER_INPUT);
  const readPost = useCachedPost(postId);
  const setViewerInput = useCallback(
    async (value: number | string) => {
      const post = readPost();
      const answer = await mutate({
        variables: { input: { postId, formFieldId, value } },
        context: { ...REPEATABLE, turn: `answer to ${postId}` },
        optimisticResponse: post && {
          setViewerInput: withFormValue(post, 'viewer_input', withAnswer(post.content.form, value)),
        },
      });
      if (answer.data) void refetchResponseStats(client, postId);
      // Somebody else may have taken the last seat, or only the answer got lost.
      else void renew(client, { query: GET_POST, variables: { postId } });
      return answer;
    },
    [client, formFieldId, mutate, postId, readPost],
  );
  return { setViewerInput, loading, error };
}

interface Answered {
  viewer_input?: { value?: { viewer_input?: number | string; total_attending?: number } | null };
}

/** What the server will answer: the seats that are left change with the member's own. */
function withAnswer(form: unknown, answer: number | string) {
  const value = (form as Answered | null)?.viewer_input?.value ?? {};
  const { viewer_input: before, total_attending: total } = value;
  const change = Number(answer === ATTENDING) - Number(before === ATTENDING);
  return { ...value, viewer_input: answer, ...(total !== undefined && { total_attending: total + change }) };
}
