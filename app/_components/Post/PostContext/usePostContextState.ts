import type { NotifyPolicy } from '__generated__/globalTypes';
import { createContext, useContext } from 'react';
import { DEFAULT_INITIAL_STATE } from './reducer';
import {
  defaultPostNotificationInfoState,
  type EditorState,
  NotificationType,
  notificationTypeMap,
  type PostContextAction,
  PostContextMode,
  type PostNotificationInfo,
  type PreFilledPost,
  type SavedPost,
  type ValidationError,
} from './types';

export interface PostContextValue {
  mode: PostContextMode;
  setMode: (mode: PostContextMode) => void;
  /** The member's edits. Everything else is in `saved`. */
  state: EditorState;
  dispatch: (action: PostContextAction) => void;
  /** The current edits, including the last key press. Use this to send them. */
  getState: () => EditorState;
  /**
   * Registers a debounced input: `flush` reports its last change at once, and returns what still prevents the post
   * from being published. Returns a function that removes it.
   */
  addFlush: (flush: Flush) => () => void;
  /** Creates the draft on the server, if there is enough content, and resolves to its id. */
  createPostDraftByTypeReturnPostId: () => Promise<number | undefined>;
  /** Saves the draft at once instead of after the debounce. */
  createUpdatePostDraft: () => Promise<void>;
  /** The post as the server has it. Null before the first draft, undefined outside a post. */
  saved?: SavedPost | null;
  /** Detaches the editor from the draft, so that the next change creates a new one. */
  resetSaved: () => void;
  preFilledPost?: PreFilledPost;
  /** Resolves a conflict in a text: takes the newer version, or keeps the member's own. */
  resolveConflict: (name: string, choice: { isNewer: boolean }) => void;
  isPostEdited: boolean;
  loading: boolean;
  savingDraft: boolean;
  isPrivate: boolean;
  setIsPrivate: (isPrivate: boolean) => void;
  /** Pauses saving while the post is being published. Resolves when no save is in flight. */
  setPublishingPost: (isPublishing: boolean) => Promise<void>;
  /** Marks fields with errors. Resolves to true if there are none. */
  validatePost: () => Promise<boolean>;
  /**
   * Fetches changes that were made elsewhere. Resolves to false if the member has to resolve a conflict before
   * publishing. Conflicting texts are marked.
   */
  checkForConflicts: () => Promise<boolean>;
  validationErrors: readonly ValidationError[];
  /** Marks the fields that the server has rejected. Returns whether it named any. */
  translateAndSetValidationErrors: (error: unknown) => boolean;
  /** True for one render after another post has loaded. */
  shouldScrollUp: boolean;
  setShouldScrollUp: () => void;
  postNotificationInfo: PostNotificationInfo;
  setPostNotificationInfo: (info: PostNotificationInfo) => void;
  notificationOption: NotificationType;
  setNotificationOption: (option: NotificationType) => void;
  notifyPolicy: NotifyPolicy;
  errorSaving?: Error;
  errorFetching?: Error;
  /** Whether the member administers the post's room or the app. */
  isAdmin: boolean;
}

export type Flush = () => ValidationError | undefined;

const doNothing = () => undefined;

/** The default outside a post. */
export const NO_POST: PostContextValue = {
  mode: PostContextMode.add,
  setMode: doNothing,
  state: DEFAULT_INITIAL_STATE,
  dispatch: doNothing,
  getState: () => DEFAULT_INITIAL_STATE,
  addFlush: () => doNothing,
  createPostDraftByTypeReturnPostId: async () => undefined,
  createUpdatePostDraft: async () => undefined,
  resetSaved: doNothing,
  resolveConflict: doNothing,
  isPostEdited: false,
  loading: false,
  savingDraft: false,
  isPrivate: false,
  setIsPrivate: doNothing,
  setPublishingPost: async () => undefined,
  validatePost: async () => false,
  checkForConflicts: async () => false,
  validationErrors: [],
  translateAndSetValidationErrors: () => false,
  shouldScrollUp: false,
  setShouldScrollUp: doNothing,
  postNotificationInfo: defaultPostNotificationInfoState,
  setPostNotificationInfo: doNothing,
  notificationOption: NotificationType.notifySubscribedToRoom,
  setNotificationOption: doNothing,
  notifyPolicy: notificationTypeMap[NotificationType.notifySubscribedToRoom],
  isAdmin: false,
};

export const PostContext = createContext(NO_POST);

/** The post that the surrounding page shows or edits. */
export const usePostContextState = () => useContext(PostContext);
