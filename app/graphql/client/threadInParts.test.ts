/*
 * Loads threads of 200 comments through the real cache, its link and the splitting link, against a
 * server that answers after 10 ms. One test changes the thread between two parts, the other
 * refetches a thread that is already cached. Both compare the ids in the cache with the order that
 * the server's list would give.
 */
import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { GET_POST_COMMENTS, type PostComment } from 'app/graphql/hooks/posts/query/getPostComments';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { range } from 'es-toolkit';
import { delay, of } from 'rxjs';
import { expect, test } from 'vitest';
import { OrderedCache } from './orderedCache';
import { threadInParts } from './threadInParts';
import { typePolicies } from './typePolicies';

const thread = { query: GET_POST_COMMENTS, variables: { postId: 1 } };

function comment(id: number, body = 'text'): PostComment {
  return {
    __typename: 'PostComment',
    id,
    postId: 1,
    parentId: 0,
    content: { __typename: 'PostCommentContent', id, body, attachments: [] },
    createdTimestamp: id,
    editedTimestamp: null,
    totalLikes: 0,
    likedByMe: false,
    user: { __typename: 'User', id: 1, displayName: 'Ines', avatarSrc: null },
    draft: false,
    deleted: false,
  };
}

/** Each response contains `comments` as they are when it is requested. */
function clientOf(comments: PostComment[]) {
  const cache = new OrderedCache({ typePolicies });
  const server = new ApolloLink(() => of({ data: { getPostComments: [...comments] } }).pipe(delay(10)));
  const link = ApolloLink.from([cache.link, threadInParts, server]);
  const client = new ApolloClient({ cache, queryDeduplication: false, link });
  const shown = () => client.readQuery(thread)?.getPostComments.map(({ id }) => id);
  return { client, shown };
}

test('a long thread loads in order, and keeps live events that arrive meanwhile', async () => {
  const comments = range(1, 201).map((id) => comment(id));
  const { client, shown } = clientOf(comments);
  const post = { id: 'Post:1', fragment: gql('fragment total on Post { totalComments }') };
  // The total starts at 190, unlike the 200 comments sent, so the last check can tell a corrected
  // total from an untouched one.
  client.cache.writeFragment({ ...post, data: { __typename: 'Post', totalComments: 190 } });
  const total = () => client.cache.readFragment<{ totalComments: number }>(post)?.totalComments;
  const answer = client.query(thread);
  // The first part holds 20 comments, and `range` excludes its end, so ids 1 to 20 are shown.
  // Polling is frequent because this state lasts only until the next part is written.
  await expect.poll(shown, { interval: 5 }).toEqual(range(1, 21));
  client.cache.writeFragment({
    fragment: COMMENT_DETAILS_FIELDS,
    fragmentName: 'commentDetailsFields',
    data: comment(201),
  });
  updateThread(client.cache, comment(201));
  updateThread(client.cache, { ...comment(2), deleted: true });
  expect(total()).toBe(190);
  // The server's list now matches the live events: id 2 is gone and 201 is added, which leaves 200
  // comments. The first answer was built before this and still has the old list.
  comments.splice(1, 1);
  comments.push(comment(201));
  // This request passes through the same link while the first thread is still loading, and must
  // still resolve to the complete list.
  const uncached = client.query({ ...thread, fetchPolicy: 'no-cache' });
  expect((await answer).data?.getPostComments).toHaveLength(200);
  // The first answer contained 2 and lacked 201, so this order shows that later parts neither
  // bring back a deleted comment nor drop a new one.
  expect(shown()).toEqual([1, ...range(3, 202)]);
  expect(total()).toBe(200);
  expect((await uncached).data?.getPostComments).toEqual(comments);
});

test('a cached thread is updated in one step', async () => {
  const comments = range(1, 201).map((id) => comment(id));
  const { client, shown } = clientOf(comments);
  await client.query(thread);
  // Removes 1 and replaces 2, then 201 is added. Only 2 and 201 differ from the cache, so they fit
  // into one part of 20.
  comments.splice(0, 2, comment(2, 'new text'));
  comments.push(comment(201));
  const lengths = new Set<number | undefined>();
  const drawing = client
    .watchQuery({ ...thread, fetchPolicy: 'cache-and-network' })
    .subscribe(({ data }) => lengths.add(data?.getPostComments?.length));
  await expect.poll(() => shown()?.at(-1)).toBe(201);
  expect(shown()).toEqual(range(2, 202));
  // The old and new threads both have 200 comments, so a state drawn in between, with 199 or 201,
  // would add a second length.
  expect([...lengths]).toEqual([200]);
  expect(client.cache.extract()).toHaveProperty('PostCommentContent:2.body', 'new text');
  drawing.unsubscribe();
});
