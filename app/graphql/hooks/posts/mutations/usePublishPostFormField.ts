/*
 * Sends one form field of a post through the publish mutation and shows the new value in the
 * cached post right away.
 */
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';
import { PUBLISH_POST } from './usePublishPost';
import { withFormValue } from './withFormValue';

/** Changes one field of a published post in place, with an optimistic update. */
export function usePublishPostFormField({ postId }: { postId: number }) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(PUBLISH_POST);
  const readPost = useCachedPost(postId);
  const publishPostFormField = useCallback(
    ({ formFieldName, formFieldValue }: { formFieldName: string; formFieldValue: unknown }) => {
      // Read at call time, so the optimistic post builds on the latest cached values. If none is
      // cached, the mutation goes out without an optimistic response.
      const post = readPost();
      // The queue is named after the post, not the field: two fields of post 7 share `fields of
      // 7`.
      return mutate({
        variables: { input: { postId, content: { form: { [formFieldName]: formFieldValue } } } },
        context: { queue: `fields of ${postId}` },
        optimisticResponse: post && { publishPost: withFormValue(post, formFieldName, formFieldValue) },
      });
    },
    [mutate, postId, readPost],
  );
  return { publishPostFormField, loading, error };
}
