import { createContext, type Dispatch, useContext } from 'react';

export enum PostContextMode {
  add = 'add',
  edit = 'edit',
  view = 'view',
}

export enum PostContextActionType {
  /** Replaces some parts of the post's content. */
  updateContent = 8,
}

interface PostContextAction {
  type: PostContextActionType;
  contentUpdates: Record<string, unknown>;
}

interface SavedPost {
  id: number;
  room?: { id: number } | null;
  content?: { mentions?: unknown; tags?: unknown };
}

interface PostContextValue {
  mode: PostContextMode;
  /** The post as the server has it; absent where none is shown. */
  saved?: SavedPost | null;
  /** What the member has changed of it. */
  state: { roomId: number | null };
  dispatch: Dispatch<PostContextAction>;
}

export const NO_POST: PostContextValue = {
  mode: PostContextMode.add,
  state: { roomId: null },
  dispatch: () => undefined,
};

export const PostContext = createContext(NO_POST);

/** The post that the surrounding page shows or edits. */
export const usePostContextState = () => useContext(PostContext);
