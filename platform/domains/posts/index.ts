import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { actionMutations } from './actions';
import { attachmentRoutes, attachmentSubscriptions } from './attachments';
import { clonePost } from './clone';
import { commentMutations, commentQueries, commentSubscriptions } from './comments';
import { getPostList } from './lists';
import { privatePostMutations } from './privatePosts';
import { postRecord } from './records';
import { requirePost } from './rights';
import { roomPostMutations } from './roomPosts';
import { postSubscriptions } from './subscriptions';

export const posts: Domain = {
  queries: {
    getPost: ({ postId }: { postId: number }, context: Context) =>
      postRecord(requirePost(context, postId), context),
    getPostList,
    ...commentQueries,
  },
  mutations: {
    ...roomPostMutations,
    ...privatePostMutations,
    ...actionMutations,
    ...commentMutations,
    clonePost,
  },
  subscriptions: { ...postSubscriptions, ...commentSubscriptions, ...attachmentSubscriptions },
  routes: attachmentRoutes,
};
