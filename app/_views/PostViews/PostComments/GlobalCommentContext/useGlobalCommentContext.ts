import type { NotifyPolicy } from '__generated__/globalTypes';
import type { ModeTypes } from 'app/_components/Post/CommentContext';
import { type ChangeEvent, createContext, useContext } from 'react';

export interface GlobalCommentContextValue {
  /** The comment that is being replied to or edited. */
  activeCommentId: number | null;
  globalMode: ModeTypes;
  /** Starts to reply to a comment, or to edit it. Asks for confirmation if written text would be lost. */
  openComment: (commentId: number, mode: ModeTypes.add | ModeTypes.edit) => void;
  /**
   * Ends what `openComment` has started, with the same confirmation. With `isEnded`, after publishing, there is none.
   */
  closeComment: (options?: { isEnded: boolean }) => void;
  /** Reports whether the comment that is being edited has changes. */
  setIsGlobalEdited: (isEdited: boolean) => void;
  /** Whether the member may notify everybody in the room. */
  userCanNotifyRoom: boolean;
  notifyRoom: boolean;
  onSetNotifyRoom: (event: ChangeEvent<HTMLInputElement>) => void;
  notifyPolicy: NotifyPolicy;
}

export const GlobalCommentContext = createContext<GlobalCommentContextValue | null>(null);

/** Shared by all comments of a post. */
export function useGlobalCommentContext() {
  const value = useContext(GlobalCommentContext);
  if (!value) throw new Error('useGlobalCommentContext needs a GlobalCommentContextProvider');
  return value;
}
