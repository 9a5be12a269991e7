import { createContext, useContext } from 'react';

interface CommentContextValue {
  /** The comment as the server has it. */
  saved: { id: number };
}

export const CommentContext = createContext<CommentContextValue | null>(null);

/** The comment around; null outside a comment. */
export const useCommentContext = () => useContext(CommentContext);
