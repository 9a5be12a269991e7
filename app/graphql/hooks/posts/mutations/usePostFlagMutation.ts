/*
 * Shared base of the hooks that switch comments or the subscription of a post. It overlays the
 * flag on the cached post and sends that as the optimistic response.
 */
import type { TypedDocumentNode } from '@apollo/client';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCachedPost } from 'app/graphql/hooks/posts/query/useCachedPost';
import { useMutationWithOptimisticResponse } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback } from 'react';

type Flag = Partial<Pick<PostDetailsFieldsFragment, 'prohibitComments' | 'subscribed'>>;

/** A mutation that sets a flag of a post, with an optimistic update. The result has no post if it failed. */
export function usePostFlagMutation<Field extends string>(
  document: TypedDocumentNode<Record<Field, PostDetailsFieldsFragment>, { postId: number }>,
  field: Field,
  postId: number,
  flag: Flag,
) {
  const [mutate, { loading, error }] = useMutationWithOptimisticResponse(document);
  const readPost = useCachedPost(postId);
  // Callers pass a new object literal on each render. Reading it through `latestFlag` keeps it out
  // of the dependencies, so `setFlag` isn't recreated each time.
  const latestFlag = useLatest(flag);
  const setFlag = useCallback(() => {
    const post = readPost();
    // An uncached post gives no optimistic response, and the mutation still runs. The flag is
    // spread last to win: `subscribed: false` with `{ subscribed: true }` becomes true.
    const optimisticResponse = post && { [field]: { ...post, ...latestFlag.current } };
    return mutate({
      variables: { postId },
      optimisticResponse: optimisticResponse as Record<Field, PostDetailsFieldsFragment> | undefined,
    });
  }, [field, latestFlag, mutate, postId, readPost]);
  return [setFlag, { loading, error }] as const;
}
