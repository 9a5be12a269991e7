import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { type ChangeEvent, createContext, type ReactNode, useCallback, useContext, useMemo } from 'react';
import { type FileItem, isCoverFile } from './FileItem';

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
  const coverUrl = saved?.content?.coverUrl;

  const isCover = useCallback(
    ({ saved: file }: FileItem) => {
      if (!file) return false;
      if (coverAttachmentId !== undefined) return file.id === coverAttachmentId;
      return isCoverFile(file, coverUrl);
    },
    [coverAttachmentId, coverUrl],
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
