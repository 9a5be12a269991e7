import type { NotifyPolicy } from '__generated__/globalTypes';
import type { ModeTypes } from 'app/_components/Post/CommentContext';
import { type ChangeEvent, createContext, useContext } from 'react';

export interface GlobalCommentContextValue {
  /** The one comment that is being answered or edited. */
  activeCommentId: number | null;
  globalMode: ModeTypes;
  /** Begins to answer or edit a comment; asks first where something that was written would be lost. */
  openComment: (commentId: number, mode: ModeTypes.add | ModeTypes.edit) => void;
  /** Ends what `openComment` began, with the same question; nothing is asked about what was published. */
  closeComment: (options?: { isEnded: boolean }) => void;
  /** Tells whether the comment that is being edited has been changed. */
  setIsGlobalEdited: (isEdited: boolean) => void;
  /** The member may have everybody in the room notified. */
  userCanNotifyRoom: boolean;
  notifyRoom: boolean;
  onSetNotifyRoom: (event: ChangeEvent<HTMLInputElement>) => void;
  notifyPolicy: NotifyPolicy;
}

export const GlobalCommentContext = createContext<GlobalCommentContextValue | null>(null);

/** What all comments of the post share. */
export function useGlobalCommentContext() {
  const value = useContext(GlobalCommentContext);
  if (!value) throw new Error('useGlobalCommentContext needs a GlobalCommentContextProvider');
  return value;
}
