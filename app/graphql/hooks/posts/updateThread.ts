import { type ApolloCache, gql, type Reference } from '@apollo/client';
import type { PostListFieldsFragment } from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { unfinished } from 'app/graphql/client/threadInParts';

const COMMENTS = gql`
  fragment commentCounts on Post { totalComments lastCommentTimestamp createdTimestamp }
`;

/** A comment whose record is in the cache already, from a response or a live event. */
interface Known {
  id: number;
  postId: number;
  deleted?: boolean;
}

/**
 * Updates a post's cached thread after a comment was published, edited or deleted. Works for the live event and the
 * mutation's response in any order. Also updates the comment count and time that lists show.
 */
export function updateThread(cache: ApolloCache, { id, postId, deleted }: Known) {
  changeInOrder(cache, () => {
    let times: number[] | undefined;
    cache.modify({
      fields: {
        getPostComments: (thread: readonly Reference[], { storeFieldName, toReference, readField }) => {
          if (storeFieldName !== `getPostComments({"postId":${postId}})`) return thread;
          const comment = toReference({ __typename: 'PostComment', id });
          const others = thread.filter(({ __ref }) => __ref !== comment?.__ref);
          const time = (one: Reference | undefined) => readField<number>('createdTimestamp', one) ?? 0;
          // Sorted like the server's list, since events can arrive out of order.
          const isEarlier = (one: Reference) =>
            (time(one) - time(comment) || (readField<number>('id', one) ?? 0) - id) < 0;
          const index = others.findLastIndex(isEarlier) + 1;
          const isInPlace = thread[index]?.__ref === comment?.__ref;
          const changed =
            deleted || !comment ? others : isInPlace ? thread : others.toSpliced(index, 0, comment);
          times = changed.filter((one) => !readField('draft', one) && !readField('deleted', one)).map(time);
          return changed;
        },
      },
    });
    if (!times || unfinished.has(postId)) return;
    const [total, latest] = [times.length, Math.max(...times)];
    cache.updateFragment<Partial<PostListFieldsFragment>>(
      { id: cache.identify({ __typename: 'Post', id: postId }), fragment: COMMENTS, returnPartialData: true },
      (post) => ({
        ...post,
        totalComments: total,
        // Without comments, lists show the time of the post itself.
        lastCommentTimestamp: total > 0 ? latest : post?.createdTimestamp,
      }),
    );
  });
}
