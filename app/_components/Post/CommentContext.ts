import type { CommentNode } from 'app/graphql/hooks/posts/query/commentTree';
import { createContext, useContext } from 'react';

/** What the member is doing with a comment. `add` means replying to it. */
export enum ModeTypes {
  view = 'view',
  edit = 'edit',
  add = 'add',
}

interface CommentContextValue {
  /** The comment as the server has it. */
  saved: CommentNode;
  mode: ModeTypes;
  /** Changes the mode. Asks first if unsaved input would be lost. */
  setCommentMode: (mode: ModeTypes) => void;
}

export const CommentContext = createContext<CommentContextValue | null>(null);

/** The surrounding comment. Null outside a comment. */
export const useCommentContext = () => useContext(CommentContext);

/** The same for components that only exist inside a comment. Throws outside one. */
export function useOwnComment() {
  const comment = useCommentContext();
  if (!comment) throw new Error('useOwnComment needs a CommentContextProvider');
  return comment;
}
