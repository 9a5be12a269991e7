/*
 * Turns the post editor's actions into its next state, starting from getInitialState. The reducer
 * itself copies instead of mutating, so the previous state and its content stay intact. Where
 * nothing changes, as with a room that is already chosen or a change function that returns its
 * argument, it hands back the same object, so comparisons by identity still hold.
 */
import { type EditorState, type PostContextAction, PostContextActionType, type SavedPost } from './types';

export const DEFAULT_INITIAL_STATE: EditorState = {
  roomId: null,
  formId: null,
  folderId: null,
  postId: null,
  content: {},
};

/**
 * Copies one level only, so the new state shares the empty content object with the default.
 * Replace content, never write into it.
 */
export function getInitialState(saved?: SavedPost | null): EditorState {
  return { ...DEFAULT_INITIAL_STATE, postId: saved?.id ?? null };
}

export function reducer(state: EditorState, action: PostContextAction): EditorState {
  const { content } = state;
  switch (action.type) {
    case PostContextActionType.setPostId:
      return { ...state, postId: action.postId };
    case PostContextActionType.setRoomId:
      // Choosing the same room again keeps its folder and form. A null room always goes on to the
      // reset below.
      if (action.roomId && action.roomId === state.roomId) return state;
      return { ...state, roomId: action.roomId, folderId: null, formId: null };
    case PostContextActionType.setFolderId:
      return { ...state, folderId: action.folderId };
    case PostContextActionType.setRoomAndFolderIds:
      return { ...state, roomId: action.roomId, folderId: action.folderId };
    case PostContextActionType.setFormId:
      return { ...state, formId: action.formId };
    case PostContextActionType.setFolderAndFormIds:
      return { ...state, folderId: action.folderId, formId: action.formId };
    case PostContextActionType.setRecipientUserIds:
      return { ...state, recipientUserIds: action.recipientUserIds };
    case PostContextActionType.setRecipientEmails:
      return { ...state, recipientEmails: action.recipientEmails };
    case PostContextActionType.updateContent:
      return { ...state, content: { ...content, ...action.contentUpdates } };
    // Replaces whole field entries by name. Default values are also recorded in defaults, next to
    // the content.
    case PostContextActionType.updateForm: {
      const { formUpdates, isDefault } = action;
      return {
        ...state,
        content: { ...content, form: { ...content.form, ...formUpdates } },
        ...(isDefault && { defaults: { ...state.defaults, ...formUpdates } }),
      };
    }
    case PostContextActionType.changeContent: {
      const changed = action.change(content);
      return changed === content ? state : { ...state, content: changed };
    }
    case PostContextActionType.changeState:
      return action.change(state);
    case PostContextActionType.resetContent:
      return { ...state, content: {} };
    case PostContextActionType.resetPostState:
      // Unlike resetContent, this also drops recipients, defaults and base.
      return { roomId: null, folderId: null, formId: null, postId: null, content: {} };
    default:
      throw new Error('Unknown action of the post editor');
  }
}
