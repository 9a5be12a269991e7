import { type ApolloCache, gql, type Reference } from '@apollo/client';
import type { PostListFieldsFragment } from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { unfinished } from 'app/graphql/client/threadInParts';

const COMMENTS = gql`
  fragment commentCounts on Post { totalComments lastCommentTimestamp createdTimestamp }
`;

/** A comment whose record the cache has taken over from an answer or event already. */
interface Known {
  id: number;
  postId: number;
  deleted?: boolean;
}

/**
 * Brings a post's cached thread in line with a comment that was published, changed or deleted, whichever of the live
 * event and the mutation's answer comes first. What lists say of the post's comments follows from the thread.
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
          // Where the server has it, too: news may come in another order than they were written.
          const isEarlier = (one: Reference) =>
            (time(one) - time(comment) || (readField<number>('id', one) ?? 0) - id) < 0;
          const place = others.findLastIndex(isEarlier) + 1;
          const isInPlace = thread[place]?.__ref === comment?.__ref;
          const changed =
            deleted || !comment ? others : isInPlace ? thread : others.toSpliced(place, 0, comment);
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
