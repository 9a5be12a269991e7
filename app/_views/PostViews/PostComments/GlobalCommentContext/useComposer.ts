import { createContext, useContext } from 'react';
import type { useCommentDraft } from './useCommentDraft';

export type Composer = ReturnType<typeof useCommentDraft>;

export const ComposerContext = createContext<Composer | null>(null);

/** The comment that the member is writing. Rerenders the component with every change of the text. */
export function useComposer() {
  const composer = useContext(ComposerContext);
  if (!composer) throw new Error('useComposer needs a GlobalCommentContextProvider');
  return composer;
}
