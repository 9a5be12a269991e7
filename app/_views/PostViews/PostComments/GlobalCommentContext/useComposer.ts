import { createContext, useContext } from 'react';
import type { useCommentDraft } from './useCommentDraft';

export type Composer = ReturnType<typeof useCommentDraft>;

export const ComposerContext = createContext<Composer | null>(null);

/** The comment that the member is writing. Renders again with every change of its text. */
export function useComposer() {
  const composer = useContext(ComposerContext);
  if (!composer) throw new Error('useComposer needs a GlobalCommentContextProvider');
  return composer;
}
