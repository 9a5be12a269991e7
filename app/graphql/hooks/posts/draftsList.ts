/*
 * Keeps the cached list of drafts in step with drafts that are created or removed. Both exported
 * functions pass a change of the rows to `changeDrafts`, which applies it to the one query in
 * `DRAFTS`.
 */
import type { ApolloCache } from '@apollo/client';
import type { GetPostListQuery, PostDetailsFieldsFragment } from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { GET_POST_LIST, PostListType, postListInput } from './query/usePostList';

type PostList = GetPostListQuery['getPostList']['postList'];

/** No live event updates the list of drafts, so the member's own changes are written to the cache here. */
const DRAFTS = { query: GET_POST_LIST, variables: { input: postListInput({ type: PostListType.drafts }) } };

export function addToDrafts(cache: ApolloCache, post: PostDetailsFieldsFragment) {
  // `postDetailsFields` doesn't select `lastCommentTimestamp`, so the row starts with its creation
  // time.
  const row = { ...post, lastCommentTimestamp: post.createdTimestamp };
  // Drops an existing row first, so adding 7 to [5, 7] gives [7, 5] without a duplicate.
  changeDrafts(cache, (drafts) => [row, ...drafts.filter(({ id }) => id !== post.id)]);
}

export function takeOutOfDrafts(cache: ApolloCache, postId: number) {
  changeDrafts(cache, (drafts) => drafts.filter(({ id }) => id !== postId));
}

function changeDrafts(cache: ApolloCache, change: (drafts: PostList) => PostList) {
  changeInOrder(cache, () => {
    // If the list isn't in the cache, returning undefined leaves it unwritten.
    cache.updateQuery(DRAFTS, (data) =>
      data
        ? { getPostList: { ...data.getPostList, postList: change(data.getPostList.postList) } }
        : undefined,
    );
  });
}
