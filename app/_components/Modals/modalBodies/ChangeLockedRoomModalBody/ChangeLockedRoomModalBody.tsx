/*
 * Lets a member pick a room and then a folder, and reports the pair through `onRoomChange` before
 * the dialog closes. Choosing a room mounts the folder list for it, which hands its choice to
 * `chooseFolder`. A folder with the post's own form completes the move at once. With another form,
 * edit mode shows only an error, while add mode offers a button that discards the saved draft and
 * asks for a reset.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { Error } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { StyledActions } from 'app/_components/Modals/modalBodies/StyledActions';
import { type EditorState, PostContextMode, type SavedPost } from 'app/_components/Post/PostContext/types';
import { toInteger } from 'app/_helpers/toInteger';
import { useDiscardDraft } from 'app/graphql/hooks/posts/drafts/useDiscardDraft';
import type { RoomFolder } from 'app/graphql/hooks/rooms/RoomDetails';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import { useState } from 'react';
import { FolderAutocomplete } from './FolderAutocomplete';

/**
 * Kept outside the component so that each render passes the same object.
 */
const WHERE_I_MAY_POST = { roomsICanPostIn: 1 };

interface ChangeLockedRoomProps {
  state: Pick<EditorState, 'formId'>;
  saved?: Pick<SavedPost, 'id' | 'form'> | null;
  mode: PostContextMode;
  onRoomChange: (change: { roomId: number; folderId: number; shouldReset?: boolean }) => void;
  closeModal: () => void;
}

/** Moves a post to another room and folder. If the folder has another form, a draft has to start over. */
export function ChangeLockedRoomModalBody({
  state,
  saved,
  mode,
  onRoomChange,
  closeModal,
}: ChangeLockedRoomProps) {
  const discardDraft = useDiscardDraft();
  const [roomId, setRoomId] = useState<number | null>(null);
  const [folder, setFolder] = useState<RoomFolder>();
  const [isSwitching, setSwitching] = useState(false);
  // The editor's form wins over the saved one. If there is neither, this is undefined and matches
  // a folder without a form.
  const formId = state.formId ?? saved?.form?.id;

  // Also called with nothing when the choice is cleared. For a post with form 3, a folder with
  // form 3 moves it at once, while one with form 5 is only stored, which brings up the notice
  // below.
  const chooseFolder = (chosen?: RoomFolder) => {
    setFolder(chosen);
    if (roomId === null || !chosen || chosen.form?.id !== formId) return;
    onRoomChange({ roomId, folderId: chosen.id });
    closeModal();
  };

  // Waits for the deletion of the draft before it reports the change. `isSwitching` is not reset,
  // since the dialog closes at the end.
  const handleOnSwitchRooms = async () => {
    if (roomId === null || !folder) return;
    setSwitching(true);
    // A draft that can't be deleted stays in the list of drafts.
    if (saved?.id) await discardDraft({ postId: saved.id }).catch(() => undefined);
    onRoomChange({ roomId, folderId: folder.id, shouldReset: true });
    closeModal();
  };

  return (
    <StyledBody>
      <StyledHeading as="h2">
        <Translate id="switch_room_header" />
      </StyledHeading>
      <AsyncSearchAutoComplete
        type={SearchType.room}
        typeSpecificFilters={WHERE_I_MAY_POST}
        label={<Translate id="loop" />}
        disabled={isSwitching}
        onStateChange={([room]) => {
          // Null hides the folder list after the room has been cleared.
          setRoomId(room ? toInteger(room.typeSpecificProps.id as string) : null);
          // A folder belongs to one room, so the earlier choice must not be reported with the new
          // `roomId`.
          setFolder(undefined);
        }}
      />
      {roomId !== null && <FolderAutocomplete key={roomId} roomId={roomId} onStateChange={chooseFolder} />}
      {folder && folder.form?.id !== formId && (
        <>
          {mode === PostContextMode.edit ? (
            <Error>
              <Translate id="switch_room_on_edit_error" />
            </Error>
          ) : (
            <T6>
              <Translate id="switch_room_on_draft_warning" />
            </T6>
          )}
          <StyledActions>
            {mode === PostContextMode.add && (
              <Button
                width="auto"
                text={<Translate id="switch_room_button_text" />}
                loading={isSwitching}
                disabled={isSwitching}
                onClick={() => void handleOnSwitchRooms()}
              />
            )}
            <Button secondary width="auto" text={<Translate id="cancel" />} onClick={closeModal} />
          </StyledActions>
        </>
      )}
    </StyledBody>
  );
}

const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 30rem;
  max-width: 100%;
  padding: 1rem;
`;

const StyledHeading = styled(T4)`
  margin: 0;
`;
