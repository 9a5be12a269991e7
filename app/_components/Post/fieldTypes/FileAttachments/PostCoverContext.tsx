import { findCover } from 'app/_components/Post/PostContext/editableValues';
import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { type ChangeEvent, createContext, type ReactNode, useCallback, useContext, useMemo } from 'react';
import type { FileItem } from './FileItem';

interface PostCover {
  isCover: (item: FileItem) => boolean;
  handleOnMakeCover: (event: ChangeEvent<HTMLInputElement>, id: FileItem['id']) => void;
}

const PostCoverContext = createContext<PostCover | null>(null);

/** Which image of the post is its cover. Null outside a post. */
export const usePostCoverContext = () => useContext(PostCoverContext);

/** Provides the saved cover until the member selects another one, and again after saving. */
export function PostCoverContextProvider({ children }: { children: ReactNode }) {
  const { state, saved, dispatch } = usePostContextState();
  const { coverAttachmentId } = state.content;
  // By id, since edited files can have older URLs than the cover.
  const coverId = coverAttachmentId === undefined && saved ? findCover(saved) : coverAttachmentId;

  const isCover = useCallback(
    ({ saved: file }: FileItem) => file !== undefined && file.id === coverId,
    [coverId],
  );
  const handleOnMakeCover = useCallback(
    (event: ChangeEvent<HTMLInputElement>, id: FileItem['id']) =>
      dispatch({
        type: PostContextActionType.updateContent,
        contentUpdates: { coverAttachmentId: event.target.checked ? Number(id) : null },
      }),
    [dispatch],
  );
  const value = useMemo(() => ({ isCover, handleOnMakeCover }), [isCover, handleOnMakeCover]);
  return <PostCoverContext value={value}>{children}</PostCoverContext>;
}
