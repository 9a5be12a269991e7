/*
 * Runs GraphQL operations through the `run` function of the colleague passed in, so one test can
 * act for several members. `newestPostIn` builds on `postsIn`, which first searches for the room
 * by name and then lists its posts. `comment` is the one that writes, in two steps: a draft and
 * its publication.
 */
import type { NotifyPolicy } from '__generated__/globalTypes';
import { CREATE_POST_COMMENT_DRAFT } from 'app/graphql/hooks/posts/mutations/useCreatePostCommentDraft';
import { PUBLISH_POST_COMMENT } from 'app/graphql/hooks/posts/mutations/usePublishPostComment';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { SEARCH } from 'app/graphql/hooks/search/query/gql/search';
import { readEntities } from 'app/graphql/hooks/search/searchEntity';
import type { Colleague } from './organisation';

/** The newest posts in a member's home feed. */
export async function postsSeenBy({ run }: Colleague) {
  const { getPostList } = await run(GET_POST_LIST, { input: postListInput({ type: PostListType.home }) });
  return getPostList.postList;
}

/** The newest posts of the room with this name. */
export async function postsIn({ run }: Colleague, roomName: string) {
  const { search } = await run(SEARCH, { input: { type: 'room', searchText: roomName } });
  // Takes the first hit without comparing names, so `roomName` must be distinctive enough to put
  // the wanted room first.
  const [room] = readEntities(search);
  const id = Number(room?.typeSpecificProps.id);
  const { getPostList } = await run(GET_POST_LIST, {
    input: postListInput({ type: PostListType.rooms, id }),
  });
  return getPostList.postList;
}

/**
 * Relies on the order of the list: the first post counts as the newest. An empty list gives 0.
 */
export async function newestPostIn(colleague: Colleague, roomName: string) {
  const [post] = await postsIn(colleague, roomName);
  return post?.id ?? 0;
}

/** Publishes a comment and returns its id. */
export async function comment(
  { run }: Colleague,
  postId: number,
  body: string,
  notifyPolicy: NotifyPolicy = 'standard',
) {
  // The draft comes first because publishing needs its id. The body is sent both times.
  const { createPostCommentDraft } = await run(CREATE_POST_COMMENT_DRAFT, {
    input: { postId, content: { body } },
  });
  const commentId = createPostCommentDraft.id;
  await run(PUBLISH_POST_COMMENT, { input: { commentId, content: { body }, notifyPolicy } });
  return commentId;
}
