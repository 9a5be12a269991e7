/*
 * Mounts a post list over a cache filled with 1,000 posts and feeds it one change at a time from a
 * fake server in the page. The server link only stores its subscribers in `waiting`, and `respond`
 * later sends them data and waits for the list to render. The bench calls `prepare`, which leaves
 * the change in `arrive`, and then `finish`, which runs it. The two must alternate, since they
 * share `arrive` and `count`.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { GetPostListQuery } from '__generated__/operations';
import { OrderedCache } from 'app/graphql/client/orderedCache';
import { typePolicies } from 'app/graphql/client/typePolicies';
import {
  GET_POST_LIST,
  PostListType,
  postListInput,
  usePostList,
} from 'app/graphql/hooks/posts/query/usePostList';
import { usePostPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions';
import { OperationTypeNode } from 'graphql';
import { useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Observable, type Subscriber } from 'rxjs';

const POSTS = 1000;
const PAGE_SIZE = 30;
const CHANGED_POST = POSTS / 2;

function makePost(id: number) {
  return {
    __typename: 'Post' as const,
    id,
    content: { __typename: 'PostContent' as const, id, title: `Post ${id}`, coverUrl: null },
    room: { __typename: 'Room' as const, id: (id % 25) + 1, name: 'Room', iconUrl: null },
    folder: { __typename: 'Folder' as const, id: (id % 75) + 1, name: 'Folder' },
    user: { __typename: 'User' as const, id: (id % 60) + 1, avatarSrc: null, displayName: 'Somebody' },
    deleted: false,
    read: true,
    bookmarked: false,
    featured: false,
    archived: false,
    totalComments: 3,
    lastCommentTimestamp: id,
    type: 'discussion',
    typeSpecificProps: {},
    isPrivate: false,
    draft: false,
    createdTimestamp: id,
    editedTimestamp: 0,
  };
}

/**
 * The cursor's page follows from the last id: the first 1,000 posts end on page 34, which is 1000
 * / 30 rounded up.
 */
function makePage(firstId: number, size: number): GetPostListQuery {
  const lastId = firstId + size - 1;
  return {
    getPostList: {
      __typename: 'PostList',
      homefeedHighlights: {},
      unreadCount: 0,
      postList: Array.from({ length: size }, (_, index) => makePost(firstId + index)),
      cursor: { __typename: 'ListCursor', page: Math.ceil(lastId / PAGE_SIZE), lastId, hasMore: true },
    },
  };
}

type Answer = { data: Record<string, unknown> };

/** The subscribers that wait for the next page and for live events. */
const waiting: Record<'page' | 'events', Subscriber<Answer> | undefined> = {
  page: undefined,
  events: undefined,
};
/**
 * Never answers by itself. A newer request of the same kind takes the place of the one before it.
 */
const server = new ApolloLink(
  ({ operationType }) =>
    new Observable<Answer>((subscriber) => {
      waiting[operationType === OperationTypeNode.SUBSCRIPTION ? 'events' : 'page'] = subscriber;
    }),
);

const cache = new OrderedCache({ typePolicies });
cache.writeQuery({
  query: GET_POST_LIST,
  variables: { input: postListInput({ type: PostListType.home }) },
  data: makePage(1, POSTS),
});
const client = new ApolloClient({ cache, link: ApolloLink.from([cache.link, server]) });

let shown: (() => void) | undefined;
let fetchMore: () => Promise<void>;

/** Renders no rows, to measure only the time from the response to the list that a screen receives. */
function List() {
  const list = usePostList({ type: PostListType.home });
  usePostPublishedSubscription({ postId: CHANGED_POST });
  // Has no dependency list, so it runs after each render. This keeps `fetchMore` current and tells
  // `respond` that the list has rendered.
  useLayoutEffect(() => {
    fetchMore = list.fetchMore;
    shown?.();
  });
  return <p>{list.postList?.length} posts</p>;
}

createRoot(document.body).render(
  <ApolloProvider client={client}>
    <List />
  </ApolloProvider>,
);

/** Sends the response, and waits until the list has rendered again. */
async function respond(from: keyof typeof waiting, data: object) {
  // Must be set before the data goes out, or a render during `next` would be missed.
  const isShown = new Promise<void>((resolve) => {
    shown = resolve;
  });
  waiting[from]?.next({ data: data as Answer['data'] });
  // A query ends with its one response, while the subscription stays open for later events.
  if (from === 'page') waiting.page?.complete();
  await isShown;
}

let count = 0;

const changes = {
  async page() {
    const loading = fetchMore();
    // Lets the request reach `server`, so that `waiting.page` holds its subscriber before the
    // measured part starts.
    await rest();
    return async () => {
      // `prepare` has already raised `count`, so pages never overlap: count 1 gives posts 1031 to
      // 1060, count 2 gives 1061 to 1090.
      await respond('page', makePage(POSTS + 1 + count * PAGE_SIZE, PAGE_SIZE));
      await loading;
    };
  },
  async event() {
    // The total differs each time, 11 at count 1, so that each event really changes the cached
    // post.
    const postPublished = { ...makePost(CHANGED_POST), totalComments: count + 10 };
    return () => respond('events', { postPublished });
  },
};

export type Change = keyof typeof changes;

const rest = () => new Promise((over) => setTimeout(over, 50));

let arrive: () => Promise<void>;

/** Prepares the change, so that `finish` runs only the change itself. */
async function prepare(change: Change) {
  count++;
  arrive = await changes[change]();
}

async function finish() {
  await arrive();
  // Lets work that follows the render count too. The wait itself is idle and hardly adds CPU time.
  await rest();
}

Object.assign(window, { prepare, finish });
