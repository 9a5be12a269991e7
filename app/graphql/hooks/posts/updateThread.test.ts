/*
 * Runs `updateThread` on an `OrderedCache` with the app's own type policies. The comment's record
 * is written before each insertion, as the function requires, and then both the thread and the
 * post's figures are read back.
 */
import { gql } from '@apollo/client';
import { OrderedCache } from 'app/graphql/client/orderedCache';
import { dataIdFromObject, typePolicies } from 'app/graphql/client/typePolicies';
import { expect, test } from 'vitest';
import { updateThread } from './updateThread';

/**
 * `postId` has to be the only argument, since `updateThread` looks for the field stored under
 * exactly that variable.
 */
const THREAD = gql`
  query CommentTimes($postId: Int!) {
    getPostComments(postId: $postId) { id createdTimestamp draft }
  }
`;
const ROW = gql`
  fragment commentFigures on Post { createdTimestamp totalComments lastCommentTimestamp }
`;

test('a comment whose event arrives late is inserted by date, and lists show the newest comment', () => {
  const cache = new OrderedCache({ typePolicies, dataIdFromObject });
  const comment = (id: number, createdTimestamp: number, draft = false) => ({
    __typename: 'PostComment',
    id,
    createdTimestamp,
    draft,
  });
  const thread = { query: THREAD, variables: { postId: 7 } };
  const post = { __typename: 'Post', createdTimestamp: 5, totalComments: 2, lastCommentTimestamp: 30 };
  cache.writeFragment({ id: 'Post:7', fragment: ROW, data: post });
  cache.writeQuery({ ...thread, data: { getPostComments: [comment(1, 10), comment(4, 30)] } });
  const hear = (id: number, createdTimestamp: number) => {
    cache.writeFragment({
      id: `PostComment:${id}`,
      fragment: gql`fragment heardComment on PostComment { id createdTimestamp draft }`,
      data: comment(id, createdTimestamp),
    });
    updateThread(cache, { id, postId: 7 });
  };
  hear(2, 20);
  // Has the same time as comment 4, so the lower id decides and 3 goes before 4.
  hear(3, 30);
  const { getPostComments } = cache.readQuery(thread) as { getPostComments: { id: number }[] };
  expect(getPostComments.map(({ id }) => id)).toEqual([1, 2, 3, 4]);
  const row = () => cache.readFragment({ id: 'Post:7', fragment: ROW });
  expect(row()).toMatchObject({ totalComments: 4, lastCommentTimestamp: 30 });
  // The last deletion leaves no times, so the post's own `createdTimestamp`, 5, replaces the time
  // of the latest comment.
  for (const id of [1, 2, 3, 4]) updateThread(cache, { id, postId: 7, deleted: true });
  expect(row()).toMatchObject({ totalComments: 0, lastCommentTimestamp: 5 });
});
