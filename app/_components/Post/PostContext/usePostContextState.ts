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
  /** The member's edits; what they leave out stands in `saved`. */
  state: EditorState;
  dispatch: (action: PostContextAction) => void;
  /** The edits of this moment, the last key pressed included. Whoever sends them reads them here. */
  getState: () => EditorState;
  /**
   * Inputs that tell of changes with a delay add what tells them at once, and says what then still keeps the post from
   * being published. The answer takes it out again.
   */
  addFlush: (flush: Flush) => () => void;
  /** Makes the draft on the server, if there is enough for one, and answers its id. */
  createPostDraftByTypeReturnPostId: () => Promise<number | undefined>;
  /** Saves the draft now instead of after the next pause. */
  createUpdatePostDraft: () => Promise<void>;
  /** The post as the server has it; absent before the first draft and where none is shown. */
  saved?: SavedPost | null;
  /** Lets go of the draft, so that the next change begins another. */
  resetSaved: () => void;
  preFilledPost?: PreFilledPost;
  /** The post as the member's changes take it for granted; see `useBase`. */
  base?: SavedPost | null;
  /** Of a text that somebody else has changed, too, takes the newer form, or goes on with the member's own. */
  chooseText: (name: string, choice: { isNewer: boolean }) => void;
  isPostEdited: boolean;
  loading: boolean;
  savingDraft: boolean;
  isPrivate: boolean;
  setIsPrivate: (isPrivate: boolean) => void;
  /** Holds back the saving of the draft while the post is being published; settles when no save is on its way. */
  setPublishingPost: (isPublishing: boolean) => Promise<void>;
  /** Marks the fields that lack something; true when none does. */
  validatePost: () => Promise<boolean>;
  /**
   * Asks, after a silence, what has become of the post elsewhere. False when the member has to choose between two texts
   * before it can be published; these are marked.
   */
  bringUpToDate: () => Promise<boolean>;
  validationErrors: readonly ValidationError[];
  /** Marks the fields that the server has refused; answers whether it named any. */
  translateAndSetValidationErrors: (error: unknown) => boolean;
  /** Up for one render after another post has arrived. */
  shouldScrollUp: boolean;
  setShouldScrollUp: () => void;
  postNotificationInfo: PostNotificationInfo;
  setPostNotificationInfo: (info: PostNotificationInfo) => void;
  notificationOption: NotificationType;
  setNotificationOption: (option: NotificationType) => void;
  notifyPolicy: NotifyPolicy;
  errorSaving?: Error;
  errorFetching?: Error;
  /** The member administers the post's room or the app. */
  isAdmin: boolean;
}

export type Flush = () => ValidationError | undefined;

const doNothing = () => undefined;

/** Where no post is shown or written. */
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
  chooseText: doNothing,
  isPostEdited: false,
  loading: false,
  savingDraft: false,
  isPrivate: false,
  setIsPrivate: doNothing,
  setPublishingPost: async () => undefined,
  validatePost: async () => false,
  bringUpToDate: async () => false,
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
