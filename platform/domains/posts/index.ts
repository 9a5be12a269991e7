import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { commentMutations, commentQueries, commentSubscriptions } from './comments';
import { getPostList } from './lists';
import { postRecord } from './records';
import { requirePost } from './rights';

export const posts: Domain = {
  queries: {
    getPost: ({ postId }: { postId: number }, context: Context) =>
      postRecord(requirePost(context, postId), context),
    getPostList,
    ...commentQueries,
  },
  mutations: commentMutations,
  subscriptions: commentSubscriptions,
};
