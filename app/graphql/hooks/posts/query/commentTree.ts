import { groupBy } from 'es-toolkit';
import type { PostComment } from './getPostComments';

/** A comment with the answers to it; without answers the key is missing. */
export type CommentNode = PostComment & { comments?: CommentNode[] };

interface Thread {
  tree: CommentNode[];
  /** What the member has begun to write. */
  draft: PostComment | undefined;
  findComment: (id: number) => PostComment | undefined;
}

const threads = new WeakMap<readonly PostComment[], Thread>();

/** Works each answer of the server out once, since every comment on the page asks for the thread. */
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
 * Puts every answer under its comment. One whose comment is gone stands on its own. A comment without answers stays the
 * same object from one answer of the server to the next, so that it isn't drawn again.
 */
function buildCommentTree(comments: readonly PostComment[]): CommentNode[] {
  const ids = new Set(comments.map(({ id }) => id));
  const answers = groupBy(comments, ({ parentId }) => (ids.has(parentId) ? parentId : 0));
  const withAnswers = (comment: PostComment): CommentNode => {
    const own = answers[comment.id];
    return own ? { ...comment, comments: own.map(withAnswers) } : comment;
  };
  return (answers[0] ?? []).map(withAnswers);
}
