import { useApolloClient } from '@apollo/client/react';
import type { PostContextValue } from 'app/_components/Post/PostContext/usePostContextState';
import { joinFiles } from 'app/graphql/hooks/posts/drafts/joinFiles';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { usePublishOnce } from 'app/graphql/hooks/posts/drafts/usePublishOnce';
import { takeOutOfDrafts } from 'app/graphql/hooks/posts/draftsList';
import { usePublishPost } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { usePublishPrivatePost } from 'app/graphql/hooks/posts/mutations/usePublishPrivatePost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { useCallback } from 'react';

/** Publishes a draft with everything that the editor holds, and answers the published post. */
export function useSendPost() {
  const client = useApolloClient();
  const { publishPost } = usePublishPost();
  const { publishPrivatePost } = usePublishPrivatePost();

  const { publishOnce, isUnknown } = usePublishOnce();

  const findPublished = useCallback(
    async (postId: number, context?: object) => {
      const options = {
        query: GET_POST,
        variables: { postId },
        fetchPolicy: 'network-only' as const,
        context,
      };
      const post = (await client.query(options)).data?.getPost;
      if (!post || post.draft) return undefined;
      takeOutOfDrafts(client.cache, postId);
      endDraft(postId);
      return post;
    },
    [client],
  );

  const sendPost = useCallback(
    async (postId: number, { getState, saved, isPrivate, notifyPolicy }: PostContextValue) => {
      const { content: edits, roomId, folderId, recipientUserIds, recipientEmails } = getState();
      const content = await joinFiles(client, postId, edits);
      const publish = async () => {
        if (saved?.isPrivate ?? isPrivate) {
          const recipients = {
            recipientUserIds: recipientUserIds && [...recipientUserIds],
            recipientEmails: recipientEmails && [...recipientEmails],
          };
          return (await publishPrivatePost({ postId, content, ...recipients })).data?.publishPrivatePost;
        }
        return (await publishPost({ postId, content, roomId, folderId, notifyPolicy })).data?.publishPost;
      };
      const post = await publishOnce({ publish, find: (context) => findPublished(postId, context) });
      if (!post) throw new Error('The server did not answer with the post.');
      return post;
    },
    [client, publishPost, publishPrivatePost, publishOnce, findPublished],
  );
  return { sendPost, isUnknown };
}
