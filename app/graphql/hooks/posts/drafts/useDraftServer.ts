/*
 * Turns a `DraftInput` into server calls, with the draft's `kind` choosing the mutation and the id
 * choosing between creating and updating. `send` writes and `read` fetches the current record;
 * `find` looks up a text that was already sent, and `readFields` loads the form of a record. A
 * caller has to keep the id of the record that `send` returns, because later calls need it and it
 * can differ from the id passed in. Failures reject the promise, except for a comment draft that
 * no longer exists, which is created anew.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { PostDetailsFieldsFragment } from '__generated__/operations';
import { pickChanges } from 'app/_components/Post/PostContext/editableValues';
import { GET_FORM } from 'app/graphql/hooks/forms/getForm';
import { useCreatePostCommentDraft } from 'app/graphql/hooks/posts/mutations/useCreatePostCommentDraft';
import { useCreatePostDraft } from 'app/graphql/hooks/posts/mutations/useCreatePostDraft';
import { useCreatePrivatePostDraft } from 'app/graphql/hooks/posts/mutations/useCreatePrivatePostDraft';
import { useSavePostCommentDraft } from 'app/graphql/hooks/posts/mutations/useSavePostCommentDraft';
import { useUpdatePostDraft } from 'app/graphql/hooks/posts/mutations/useUpdatePostDraft';
import { useUpdatePrivatePostDraft } from 'app/graphql/hooks/posts/mutations/useUpdatePrivatePostDraft';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import type { PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { useCallback, useMemo } from 'react';
import { type DraftInput, isCommentInput } from './DraftInput';
import { commentExists, findDraft, listComments } from './findDraft';

/** `send` creates or updates a draft on the server and returns its record. `read` returns the current record. */
export function useDraftServer() {
  const client = useApolloClient();
  const { createPostDraft } = useCreatePostDraft();
  const { updatePostDraft } = useUpdatePostDraft();
  const { createPrivatePostDraft } = useCreatePrivatePostDraft();
  const { updatePrivatePostDraft } = useUpdatePrivatePostDraft();
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();

  // An id of null leads to a create, any real id to an update. The result is undefined if the
  // server returns no data.
  const send = useCallback(
    async (id: number | null, draft: DraftInput): Promise<SavedDraft | undefined> => {
      switch (draft.kind) {
        case 'post': {
          const { folderId, content } = draft;
          // A new draft sends its whole content, as there is no earlier version to compare with.
          // The input needs a folder, so an unset one goes out as 0.
          if (!id) return (await createPostDraft({ folderId: folderId ?? 0, content })).data?.createPostDraft;
          const changes = pickChanges(draft);
          // Nothing differs from the base, so no request is made and the base itself counts as the
          // saved record.
          if (!changes) return draft.base as SavedDraft;
          return (await updatePostDraft({ postId: id, ...changes })).data?.updatePostDraft;
        }
        case 'privatePost': {
          // Only an update is reduced to its changes. A new draft is used whole, so the early
          // return below can't apply to it.
          const changes = id ? pickChanges(draft) : draft;
          if (!changes) return draft.base as SavedDraft;
          const { content, ...recipients } = changes;
          // An unchanged list stays undefined, while an emptied one is still sent as `[]`, since
          // an empty array is truthy.
          const recipientUserIds = recipients.recipientUserIds && [...recipients.recipientUserIds];
          const recipientEmails = recipients.recipientEmails && [...recipients.recipientEmails];
          // Picks the three fields by name, because a new draft still carries `kind` and other
          // properties that aren't part of the mutation's input.
          const post = { recipientUserIds, recipientEmails, content };
          if (id) return (await updatePrivatePostDraft({ postId: id, ...post })).data?.updatePrivatePostDraft;
          return (await createPrivatePostDraft(post)).data?.createPrivatePostDraft;
        }
        case 'comment': {
          const { postId, parentId, content } = draft;
          // Shared by the first save and by the fallback below. Unlike the post mutations, this
          // one already resolves to the record, so there is no `data` to unwrap.
          const create = () => createPostCommentDraft({ postId, parentId, content });
          if (!id) return create();
          try {
            const { data } = await savePostCommentDraft({ commentId: id, parentId, content });
            return data?.savePostCommentDraft;
          } catch (error) {
            // The draft may have been discarded on another page. The text then starts a new one.
            if (!CombinedGraphQLErrors.is(error) || (await commentExists(client, postId, id))) throw error;
            // Reached only if the server answered with a GraphQL error and the comment is gone. A
            // lost connection is rethrown instead, since creating then could leave two drafts. The
            // new record has another id.
            return create();
          }
        }
        // Neither kind is sent from here.
        case 'changes':
        case 'commentChanges':
          return undefined;
      }
    },
    [
      client,
      createPostDraft,
      updatePostDraft,
      createPrivatePostDraft,
      updatePrivatePostDraft,
      createPostCommentDraft,
      savePostCommentDraft,
    ],
  );
  const read = useCallback(
    async (id: number, draft: DraftInput): Promise<SavedDraft | undefined> => {
      if (isCommentInput(draft)) {
        // A published comment is on screen, and has to show a newer version if there is a conflict.
        const fetchPolicy = draft.kind === 'comment' ? 'no-cache' : 'network-only';
        const comments = await listComments(client, draft.postId, fetchPolicy);
        // Comments are read as a list and searched by id. The result is undefined if the list or
        // the comment isn't there.
        return comments?.find((comment) => comment.id === id);
      }
      // Goes past the cache to the server, but still writes the answer to the cache, so a post on
      // screen updates too.
      const post = { query: GET_POST, variables: { postId: id }, fetchPolicy: 'network-only' as const };
      return (await client.query(post)).data?.getPost;
    },
    [client],
  );
  const find = useCallback((sent: DraftInput) => findDraft(client, sent), [client]);
  const readFields = useCallback(
    async (draft: SavedDraft) => {
      // Comment records have no `form` property, so the `in` check also narrows the type to a
      // post.
      const formId = 'form' in draft ? draft.form?.id : undefined;
      if (!formId) return [];
      return (await client.query({ query: GET_FORM, variables: { formId } })).data?.getForm.fields ?? [];
    },
    [client],
  );
  // Keeps the same object between renders until one of the functions changes, so that callers can
  // use it as a dependency.
  return useMemo(() => ({ send, read, find, readFields }), [send, read, find, readFields]);
}

/** The record of a post or comment. */
export type SavedDraft = PostDetailsFieldsFragment | PostComment;
