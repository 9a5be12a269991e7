/*
 * Gathers the queries, mutations, subscriptions and routes for posts into one object of type
 * Domain. The work itself stays in the neighbouring modules; just getPost is written out here, as
 * a chain of two of their functions.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { actionMutations } from './actions';
import { getAtom } from './atoms';
import { attachmentRoutes, attachmentSubscriptions } from './attachments';
import { audienceQueries } from './audience';
import { clonePost } from './clone';
import { commentMutations, commentQueries, commentSubscriptions } from './comments';
import { getPostList } from './lists';
import { privatePostMutations } from './privatePosts';
import { reactionMutations } from './reactions';
import { postRecord } from './records';
import { reportMutations, reportQueries } from './reports';
import { responseMutations, responseQueries } from './responses';
import { requirePost } from './rights';
import { roomPostMutations } from './roomPosts';
import { postSubscriptions } from './subscriptions';

/**
 * The groups are spread into flat objects, so a name defined in two of them silently goes to the
 * later one.
 */
export const posts: Domain = {
  queries: {
    // requirePost comes first, so postRecord only receives a post that it has returned.
    getPost: ({ postId }: { postId: number }, context: Context) =>
      postRecord(requirePost(context, postId), context),
    getPostList,
    ...commentQueries,
    ...audienceQueries,
    ...responseQueries,
    ...reportQueries,
    getAtom,
  },
  mutations: {
    ...roomPostMutations,
    ...privatePostMutations,
    ...actionMutations,
    ...commentMutations,
    ...reactionMutations,
    ...responseMutations,
    ...reportMutations,
    clonePost,
  },
  subscriptions: { ...postSubscriptions, ...commentSubscriptions, ...attachmentSubscriptions },
  routes: attachmentRoutes,
};
