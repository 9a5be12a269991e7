/*
 * Sends the current edits as a private or a regular post and returns the published result. The
 * cache tells whether the post is still a draft. If so, the mutation goes to publishOnce, together
 * with a lookup for the published post. If not, the lookup runs first, and the mutation follows
 * only if the server's version lacks these edits.
 */
import { useApolloClient } from '@apollo/client/react';
import { checkIfPostIsEdited } from 'app/_components/Post/PostContext/comparator/checkIfPostIsEdited';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import {
  type PostContextValue,
  usePostContextState,
} from 'app/_components/Post/PostContext/usePostContextState';
import { useForm } from 'app/graphql/hooks/forms/useForm';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import { usePublishOnce } from 'app/graphql/hooks/posts/drafts/usePublishOnce';
import { takeOutOfDrafts } from 'app/graphql/hooks/posts/draftsList';
import { usePublishPost } from 'app/graphql/hooks/posts/mutations/usePublishPost';
import { usePublishPrivatePost } from 'app/graphql/hooks/posts/mutations/usePublishPrivatePost';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { useCallback } from 'react';

/** Publishes a draft with all edits. Resolves to the published post. */
export function useSendPost() {
  const client = useApolloClient();
  const { publishPost } = usePublishPost();
  const { publishPrivatePost } = usePublishPrivatePost();
  const { saved: savedPost, state } = usePostContextState();
  // Needed to compare the edits with a published post. The form of the saved post wins over the
  // selected one.
  const { data: form } = useForm({ formId: savedPost?.form?.id ?? state.formId });

  const { publishOnce, isUnknown } = usePublishOnce();

  // Asks the server, since the cache may still hold the draft. The result is undefined if the post
  // is absent, still a draft or different from what was sent. A match also leaves the list of
  // drafts.
  const findPublished = useCallback(
    async (postId: number, isAsSent: (post: SavedPost) => boolean, context?: object) => {
      const options = {
        query: GET_POST,
        variables: { postId },
        fetchPolicy: 'network-only' as const,
        context,
      };
      const post = (await client.query(options)).data?.getPost;
      if (!post || post.draft || !isAsSent(post as SavedPost)) return undefined;
      takeOutOfDrafts(client.cache, postId);
      endDraft(postId);
      return post;
    },
    [client],
  );

  const sendPost = useCallback(
    async (postId: number, { getState, saved, isPrivate, notifyPolicy }: PostContextValue) => {
      // Read once, so that each call of publish below sends the same values.
      const { content, roomId, folderId, recipientUserIds, recipientEmails } = getState();
      const publish = async () => {
        // The flag of the saved post wins. The composer's own type counts only without it.
        if (saved?.isPrivate ?? isPrivate) {
          const recipients = {
            recipientUserIds: recipientUserIds && [...recipientUserIds],
            recipientEmails: recipientEmails && [...recipientEmails],
          };
          return (await publishPrivatePost({ postId, content, ...recipients })).data?.publishPrivatePost;
        }
        return (await publishPost({ postId, content, roomId, folderId, notifyPolicy })).data?.publishPost;
      };
      // If another device has already published the draft, the published post must also contain these edits.
      const wasDraft = client.readQuery({ query: GET_POST, variables: { postId } })?.getPost.draft !== false;
      // If the cache still had a draft, it is enough that the post is published now. Otherwise it
      // must equal the edits, and without a loaded form this can't be compared, so it counts as
      // different.
      const isAsSent = (post: SavedPost) =>
        wasDraft || (form !== undefined && !checkIfPostIsEdited({ state: getState(), saved: post, form }));
      const find = (context?: object) => findPublished(postId, isAsSent, context);
      // Publishing again would notify everybody a second time.
      const post = (!wasDraft && (await find())) || (await publishOnce({ publish, find }));
      // A response can lack the post. Throwing lets the caller show an error and keep the composer
      // open.
      if (!post) throw new Error('The response does not contain the post.');
      return post;
    },
    [client, form, publishPost, publishPrivatePost, publishOnce, findPublished],
  );
  return { sendPost, isUnknown };
}
