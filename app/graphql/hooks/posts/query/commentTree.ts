import type { PostComment } from './getPostComments';

/** A comment with the answers to it; without answers the key is missing. */
export type CommentNode = PostComment & { comments?: CommentNode[] };

interface Thread {
  tree: CommentNode[];
  /** What the member has begun to write. */
  draft: PostComment | undefined;
}

const threads = new WeakMap<readonly PostComment[], Thread>();

/** Works each answer of the server out once, since every comment on the page asks for the thread. */
export function threadOf(comments: readonly PostComment[]): Thread {
  const known = threads.get(comments);
  if (known) return known;
  const thread = { tree: buildCommentTree(comments), draft: comments.find(({ draft }) => draft) };
  threads.set(comments, thread);
  return thread;
}

/** Puts every answer under its comment. One whose comment is gone stands on its own. */
export function buildCommentTree(comments: readonly PostComment[]): CommentNode[] {
  const nodes = new Map(comments.map((comment) => [comment.id, { ...comment } as CommentNode]));
  const top: CommentNode[] = [];
  for (const node of nodes.values()) {
    const parent = node.parentId === 0 ? undefined : nodes.get(node.parentId);
    if (!parent) top.push(node);
    else if (parent.comments) parent.comments.push(node);
    else parent.comments = [node];
  }
  return top;
}
