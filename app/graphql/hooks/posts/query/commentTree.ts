import { groupBy } from 'es-toolkit';
import type { PostComment } from './getPostComments';

/** A comment with its replies. Without replies, the key is missing. */
export type CommentNode = PostComment & { comments?: CommentNode[] };

interface Thread {
  tree: CommentNode[];
  /** The member's draft. */
  draft: PostComment | undefined;
  findComment: (id: number) => PostComment | undefined;
}

const threads = new WeakMap<readonly PostComment[], Thread>();

/** Caches the thread for each response, since every comment on the page needs it. */
export function threadOf(comments: readonly PostComment[]): Thread {
  const known = threads.get(comments);
  if (known) return known;
  const byId = new Map(comments.map((comment) => [comment.id, comment]));
  const thread = {
    tree: buildCommentTree(comments),
    draft: comments.find(({ draft }) => draft),
    findComment: (id: number) => byId.get(id),
  };
  threads.set(comments, thread);
  return thread;
}

/**
 * Nests replies below their comments. A reply whose comment is gone moves to the top level. A comment without replies
 * stays the same object between responses, so that it doesn't render again.
 */
function buildCommentTree(comments: readonly PostComment[]): CommentNode[] {
  const ids = new Set(comments.map(({ id }) => id));
  const repliesByParent = groupBy(comments, ({ parentId }) => (ids.has(parentId) ? parentId : 0));
  const withReplies = (comment: PostComment): CommentNode => {
    const own = repliesByParent[comment.id];
    return own ? { ...comment, comments: own.map(withReplies) } : comment;
  };
  return (repliesByParent[0] ?? []).map(withReplies);
}
