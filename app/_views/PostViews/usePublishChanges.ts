import { useApolloClient } from '@apollo/client/react';
import { usePostContextState } from 'app/_components/Post';
import { checkIfPostIsEdited } from 'app/_components/Post/PostContext/comparator/checkIfPostIsEdited';
import { useForm } from 'app/graphql/hooks/forms/useForm';
import { usePublishOnce } from 'app/graphql/hooks/posts/drafts/usePublishOnce';
import { usePublishPost } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';

/** Publishes the changes to a post that is already published. Resolves to the updated post. */
export function usePublishChanges() {
  const client = useApolloClient();
  const { publishPost } = usePublishPost();
  const { saved, getState, notifyPolicy } = usePostContextState();
  const { data: form } = useForm({ formId: saved?.form?.id });

  const { publishOnce, isUnknown } = usePublishOnce();

  /**
   * Returns the post if the server already has the changes, which means that they were published although the
   * response was lost.
   */
  const findPublished = async (postId: number, context?: object) => {
    const options = { query: GET_POST, variables: { postId }, fetchPolicy: 'network-only' as const, context };
    const post = (await client.query(options)).data?.getPost;
    return post && form && !checkIfPostIsEdited({ state: getState(), saved: post, form }) ? post : undefined;
  };

  const publishChanges = (postId: number) => {
    const { content, roomId, folderId } = getState();
    return publishOnce({
      publish: async () =>
        (await publishPost({ postId, content, notifyPolicy, roomId, folderId })).data?.publishPost,
      find: (context) => findPublished(postId, context),
    });
  };
  return { publishChanges, isUnknown };
}
