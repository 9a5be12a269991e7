import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCreatePostCommentDraft } from 'app/graphql/hooks/posts/mutations/useCreatePostCommentDraft';
import { useCreatePostDraft } from 'app/graphql/hooks/posts/mutations/useCreatePostDraft';
import { useCreatePrivatePostDraft } from 'app/graphql/hooks/posts/mutations/useCreatePrivatePostDraft';
import { useSavePostCommentDraft } from 'app/graphql/hooks/posts/mutations/useSavePostCommentDraft';
import { useUpdatePostDraft } from 'app/graphql/hooks/posts/mutations/useUpdatePostDraft';
import { useUpdatePrivatePostDraft } from 'app/graphql/hooks/posts/mutations/useUpdatePrivatePostDraft';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { useCallback, useMemo } from 'react';
import type { DraftInput } from './DraftInput';
import { findDraft, isListed, listComments } from './findDraft';
import { joinFiles } from './joinFiles';

/** `send` creates or updates a draft on the server and returns its record. `read` returns the current record. */
export function useDraftServer() {
  const client = useApolloClient();
  const { createPostDraft } = useCreatePostDraft();
  const { updatePostDraft } = useUpdatePostDraft();
  const { createPrivatePostDraft } = useCreatePrivatePostDraft();
  const { updatePrivatePostDraft } = useUpdatePrivatePostDraft();
  const { createPostCommentDraft } = useCreatePostCommentDraft();
  const { savePostCommentDraft } = useSavePostCommentDraft();

  const send = useCallback(
    async (id: number | null, draft: DraftInput) => {
      switch (draft.kind) {
        case 'post': {
          const { folderId, roomId } = draft;
          const content = id ? await joinFiles(client, id, draft.content) : draft.content;
          if (id)
            return (await updatePostDraft({ postId: id, folderId, roomId, content })).data?.updatePostDraft;
          return (await createPostDraft({ folderId: folderId ?? 0, content })).data?.createPostDraft;
        }
        case 'privatePost': {
          const { recipientUserIds, recipientEmails } = draft;
          const content = id ? await joinFiles(client, id, draft.content) : draft.content;
          const post = { recipientUserIds, recipientEmails, content };
          if (id) return (await updatePrivatePostDraft({ postId: id, ...post })).data?.updatePrivatePostDraft;
          return (await createPrivatePostDraft(post)).data?.createPrivatePostDraft;
        }
        case 'comment': {
          const { postId, parentId, content } = draft;
          const create = () => createPostCommentDraft({ postId, parentId, content });
          if (!id) return create();
          try {
            const { data } = await savePostCommentDraft({ commentId: id, parentId, content });
            return data?.savePostCommentDraft;
          } catch (error) {
            // The draft may have been discarded on another page. The text then starts a new one.
            if (!CombinedGraphQLErrors.is(error) || (await isListed(client, postId, id))) throw error;
            return create();
          }
        }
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
    async (id: number, draft: DraftInput) => {
      if (draft.kind === 'comment')
        return (await listComments(client, draft.postId))?.find((comment) => comment.id === id);
      const post = { query: GET_POST, variables: { postId: id }, fetchPolicy: 'network-only' as const };
      return (await client.query(post)).data?.getPost;
    },
    [client],
  );
  const find = useCallback((sent: DraftInput) => findDraft(client, sent), [client]);
  return useMemo(() => ({ send, read, find }), [send, read, find]);
}

/** The record of a post draft or comment draft. */
export type SavedDraft = NonNullable<Awaited<ReturnType<ReturnType<typeof useDraftServer>['send']>>>;
