import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { usePostContextState } from 'app/_components/Post';
import { checkIfPostIsEdited } from 'app/_components/Post/PostContext/comparator/checkIfPostIsEdited';
import { useForm } from 'app/graphql/hooks/forms/useForm';
import { usePublishPost } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';

/** Publishes the changes to a post that has readers already, and answers the post as it is then. */
export function usePublishChanges() {
  const client = useApolloClient();
  const { publishPost } = usePublishPost();
  const { saved, getState, notifyPolicy } = usePostContextState();
  const { data: form } = useForm({ formId: saved?.form?.id });

  /** When the line breaks, only the answer may be lost; then the post says already what was sent. */
  const findPublished = async (postId: number) => {
    const options = { query: GET_POST, variables: { postId }, fetchPolicy: 'network-only' as const };
    const post = (await client.query(options)).data?.getPost;
    return post && form && !checkIfPostIsEdited({ state: getState(), saved: post, form }) ? post : undefined;
  };

  const publishChanges = async (postId: number) => {
    const { content, roomId, folderId } = getState();
    try {
      return (await publishPost({ postId, content, notifyPolicy, roomId, folderId })).data?.publishPost;
    } catch (failure) {
      const post = CombinedGraphQLErrors.is(failure)
        ? undefined
        : await findPublished(postId).catch(() => undefined);
      if (!post) throw failure;
      return post;
    }
  };
  return { publishChanges };
}
