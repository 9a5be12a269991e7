import type { CommentNode } from 'app/graphql/hooks/posts/query/commentTree';
import { createContext, useContext } from 'react';

/** What the member does with a comment; `add` is answering it. */
export enum ModeTypes {
  view = 'view',
  edit = 'edit',
  add = 'add',
}

interface CommentContextValue {
  /** The comment as the server has it. */
  saved: CommentNode;
  mode: ModeTypes;
  /** Asks first where something that was written would be lost. */
  setCommentMode: (mode: ModeTypes) => void;
}

export const CommentContext = createContext<CommentContextValue | null>(null);

/** The comment around; null outside a comment. */
export const useCommentContext = () => useContext(CommentContext);

/** The same for what only ever stands inside a comment. */
export function useOwnComment() {
  const comment = useCommentContext();
  if (!comment) throw new Error('useOwnComment needs a CommentContextProvider');
  return comment;
}
