import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useRoom } from 'app/graphql/hooks/rooms';
import type { RoomDetails, RoomFolder } from 'app/graphql/hooks/rooms/RoomDetails';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { getSearchFolderEntity } from 'app/graphql/hooks/search/utils';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { type ReactNode, useEffect, useMemo, useState } from 'react';

const NO_FOLDERS: RoomFolder[] = [];
const NOTHING: SearchEntity[] = [];

/**
 * The folder picker of a post. The folder determines the form. Hidden if the room has only one folder, which is then
 * selected automatically.
 */
export function FolderAutoComplete({ label }: { label: ReactNode }) {
  const { state, dispatch, saved, setPostNotificationInfo } = usePostContextState();
  const { loading, error, data: room, refetch } = useRoom({ roomId: state.roomId ?? saved?.room?.id ?? 0 });
  const { folders = NO_FOLDERS } = room;
  const folder = findFolder(folders, state.folderId, saved?.folder?.id);

  // The post's current folder is sent as null. Sending its id would undo a move by somebody else.
  const isOwn = state.folderId === null && folder?.id === saved?.folder?.id;
  const folderId = isOwn ? null : folder?.id;
  const formId = folder?.form?.id;
  const isSet = folderId === state.folderId && formId === state.formId;
  useEffect(() => {
    if (folderId === undefined || formId === undefined || isSet) return;
    dispatch({ type: PostContextActionType.setFolderAndFormIds, folderId, formId });
  }, [folderId, formId, isSet, dispatch]);

  useEffect(() => {
    if (room.id) setPostNotificationInfo(getNotificationInfo(room));
  }, [room, setPostNotificationInfo]);

  const isSaved = state.postId !== null;
  const savedFormId = saved?.form?.id;
  const options = useMemo(
    () =>
      // A saved post can't change its form.
      folders.filter(({ form }) => !isSaved || form?.id === savedFormId).map(getSearchFolderEntity),
    [folders, isSaved, savedFormId],
  );
  const value = useMemo(() => (folder ? [getSearchFolderEntity(folder)] : NOTHING), [folder]);

  // A post stays in its folder until another one is chosen, so an emptied picker shows the current folder again on
  // blur.
  const [isCleared, setCleared] = useState(false);
  const [pickerKey, setPickerKey] = useState(0);
  const showFolder = () => {
    if (!isCleared || !folder) return;
    setCleared(false);
    setPickerKey((key) => key + 1);
  };

  if (loading) return <Loader size={25} isRelative text={<Translate id="loading_folder" />} />;
  if (error) return <FailedLoad error={error} onRetry={refetch} />;
  if (folders.length === 1) return null;
  return (
    <AutoComplete
      key={pickerKey}
      onBlur={showFolder}
      label={
        <>
          {label}
          {isSaved && (
            <>
              {' ('}
              <Translate id="folder_edit_warning_message" />)
            </>
          )}
        </>
      }
      options={options}
      value={value}
      onStateChange={([option]) => {
        setCleared(!option);
        const chosen = option?.typeSpecificProps as RoomFolder | undefined;
        dispatch({ type: PostContextActionType.setFolderId, folderId: chosen?.id ?? null });
        dispatch({ type: PostContextActionType.setFormId, formId: chosen?.form?.id ?? null });
      }}
      padded
    />
  );
}

/** Returns the only folder, else the chosen one, else the post's current one. */
function findFolder(folders: RoomFolder[], chosenId: number | null, savedId?: number) {
  if (folders.length === 1) return folders[0];
  return folders.find(({ id }) => id === chosenId) ?? folders.find(({ id }) => id === savedId);
}

function getNotificationInfo({ name = '', totalMembers, typeSpecificProps }: Partial<RoomDetails>) {
  const { postCreationInfo } = typeSpecificProps ?? {};
  return postCreationInfo ? { roomName: name, totalMembers, ...postCreationInfo } : { roomName: '' };
}
