/*
 * Runs the wizard's steps for one room. Edits from the step components flow into useEditedRoom,
 * and the new state comes back to them as props; saving dispatches that state together with the
 * room as it was opened. Folders that the server already has are the exception: their deletion is
 * requested at once, and the row leaves the state only when it succeeds. scrollRef ties the steps
 * together, since scrolling, focus and the check for unfinished text all work on that element.
 */
import { previewForm } from 'app/_actions/formBuilderActions';
import { confirmFirst, openGenericModal } from 'app/_actions/modalActions';
import { askFolderDeletion, cleanup, saveRoom, showRequiredModal } from 'app/_actions/roomCreatorActions';
import { withTitle } from 'app/_components/FormBuilder/Utils/formPayload';
import { showUnfinished } from 'app/_components/FormElements/useUnfinishedText';
import { SubHeader } from 'app/_components/LegacyLayout';
import { EditorPageController } from 'app/_components/RoomCreator/Components/EditorPageController';
import { MemberRights, OwnerRights } from 'app/_components/RoomCreator/Components/MembersPart/Rights';
import { NavigationController } from 'app/_components/RoomCreator/Components/NavigationController';
import { ProgressNavigator } from 'app/_components/RoomCreator/Components/ProgressNavigator';
import {
  addNewFolder,
  cleanForms,
  getUniqueFormTypeNameForFolderList,
  hasFormType,
  removeFolder,
  updateFolderInfo,
} from 'app/_components/RoomCreator/Utils/RoomCreatorHelper';
import {
  isStored,
  type PeopleSearchHit,
  type RoomCreatorFolder,
} from 'app/_components/RoomCreator/Utils/roomRecord';
import { ScrollableWrapper } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useEditedRoom } from 'app/_components/RoomCreator/Utils/useEditedRoom';
import { errorMsg } from 'app/_helpers/errorMsg';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { measureImage } from 'app/_helpers/measureImage';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import type { RoomInfo } from 'app/_reducers/roomCreatorReducer';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useDispatch, useSelector } from 'react-redux';

interface RoomEditorProps {
  /** The room as it was opened. */
  roomInfo: RoomInfo;
  isNew: boolean;
  /**
   * Only sets the step on mount; afterwards room.page decides.
   */
  firstPage: number;
}

/** The four steps. Changes stay in the state until the room is saved, except deleted folders. */
export function RoomEditor({ roomInfo, isNew, firstPage }: RoomEditorProps) {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  const { forms } = useSelector((state: LegacyState) => state.forms);
  const work = useEditedRoom(roomInfo, firstPage);
  const { room, isChanged } = work;
  const scrollRef = useRef<HTMLDivElement>(null);
  // Holds the folder objects themselves, not their ids, and is compared by identity below.
  const [foldersBeingDeleted, setFoldersOnTheirWay] = useState<RoomCreatorFolder[]>([]);
  useUnsavedGuard(() => isChanged, 'room_creator_cancel_confirm_blurb');

  // Moves the focus to the start of each step.
  useEffect(() => scrollRef.current?.focus(), []);
  const goTo = (page: number) => {
    // Renders the new step at once; otherwise the scrolling and focusing below would happen while
    // the old step is still on the screen.
    flushSync(() => work.goTo(page));
    scrollRef.current?.scrollTo(0, 0);
    scrollRef.current?.focus();
  };

  const save = () => {
    // Unfinished text in the current step stops the save. roomInfo goes along so that the action
    // has the opened version beside the edited one.
    if (!showUnfinished(scrollRef.current)) void dispatch(saveRoom(room, roomInfo));
  };
  const cancel = () => {
    const leave = () => dispatch(cleanup(room.loop_id));
    if (room.allowSave) dispatch(confirmFirst('', translate('room_creator_cancel_confirm_blurb'), leave));
    else leave();
  };
  const showRequired = () => {
    // Tests the same two conditions as withAllowSave. Change both together, or the modal may open
    // with nothing to list.
    const missing = [
      !room.name.trim() && 'Room Name',
      !room.folders[0]?.name.trim() && 'At least one folder',
    ];
    dispatch(showRequiredModal(missing.filter((label) => label !== false)));
  };

  const uploadImage = async (type: 'loop_bg' | 'loop_icon', file: File) => {
    errorMsg();
    // A rejection ends the upload here, before the file gets into the state; the caller passes it
    // to errorMsg.
    await measureImage(file);
    // Has to come before the reading starts, because showPicture drops the URL unless this file is
    // the one in the state.
    work.change({ [`${type}_data`]: file });
    const reader = new FileReader();
    reader.onload = () => work.showPicture(type, file, String(reader.result));
    reader.onerror = () => {
      errorMsg(reader.error);
      work.change({ [`${type}_data`]: null });
    };
    reader.readAsDataURL(file);
  };

  const addFolder = () => {
    // The new row must be in the document before the next lines look for it. Without flushSync,
    // the focus would go to the folder that was last before.
    flushSync(() => work.changeFolders((folders) => addNewFolder(folders, forms)));
    scrollRef.current?.scrollTo(0, scrollRef.current.scrollHeight);
    [...(scrollRef.current?.querySelectorAll<HTMLInputElement>('[name=folder_name]') ?? [])].at(-1)?.focus();
  };
  const deleteFolder = (folder: RoomCreatorFolder) => {
    const { folder_id } = folder;
    // Works on the folders at the time of the call, since it may run long after the click, when a
    // deletion has finished and other folders have been edited.
    const remove = () => work.changeFolders((folders) => removeFolder(folders, folder_id));
    // Folders on their way out no longer count. With two folders, one of them being deleted, one
    // is staying, so the other can't be deleted too.
    const staying = room.folders.filter((known) => !foldersBeingDeleted.includes(known));
    if (staying.length <= 1) dispatch(openGenericModal({ body: translate('must_have_one_folder_blurb') }));
    else if (room.loop_id && isStored(folder)) {
      // Given to askFolderDeletion, which supplies the promise of the result. False keeps the
      // folder, and its row stops being marked either way.
      const follow = async (deletion: Promise<boolean>) => {
        setFoldersOnTheirWay((others) => [...others, folder]);
        if (await deletion) remove();
        // Takes out this folder only, as other deletions may still be running.
        setFoldersOnTheirWay((others) => others.filter((other) => other !== folder));
      };
      // isStored also accepts a numeric string such as '12', hence the conversion.
      dispatch(askFolderDeletion(Number(folder_id), room.loop_id, follow));
    } else remove();
  };
  const preview = (formId: number | undefined) => {
    // A folder without a form, or with one that isn't in the list, has no preview.
    const form = forms.find(({ form_id }) => form_id === formId);
    if (form) dispatch(previewForm(form.name, withTitle(form), form.options));
  };

  // The member who creates a room owns it until another owner is selected.
  const creator = isNew ? (roomInfo.admins as PeopleSearchHit[]) : [];
  // The modals get these values when they are opened and don't follow later edits.
  const rights = {
    options: room.options,
    hasForm: (typeName: string) => hasFormType(room.folders, forms, typeName),
  };

  // Continuing needs just a room name, saving also a named first folder. A new room gets no
  // onNavigate, so its steps are reached with the back and continue buttons.
  return (
    <>
      <StyledHeading>{room.name || translate('room_creator')}</StyledHeading>
      <SubHeader extra={<ProgressNavigator page={room.page} onNavigate={isNew ? undefined : goTo} />} />
      <ScrollableWrapper ref={scrollRef} className="scrollableContainer" tabIndex={-1}>
        <EditorPageController
          page={room.page}
          infoPartProps={{
            room,
            onChange: work.change,
            uploadImage: (type, file) => void uploadImage(type, file).catch(errorMsg),
            openIconBannerModal: () => dispatch(openGenericModal({ body: translate('icon_blurb') })),
          }}
          foldersPartProps={{
            folders: room.folders,
            forms: cleanForms(forms),
            foldersBeingDeleted,
            addNewFolder: addFolder,
            updateFolderInfo: (id, info) =>
              work.changeFolders((folders) => updateFolderInfo(folders, id, room.loop_id, info)),
            removeFolder: deleteFolder,
            previewForm: preview,
          }}
          optionsPartProps={{
            options: room.options,
            uniqueFormTypeNames: getUniqueFormTypeNameForFolderList(room.folders, forms),
            updateRoomOptions: work.changeOptions,
            updateMetaOptions: work.changeMeta,
          }}
          membersPartProps={{
            isNew,
            admins: room.admins === creator ? [] : room.admins,
            members: room.members,
            // Puts back the very array from roomInfo, not a copy: the admins prop above recognizes
            // the creator by identity and then shows an empty selection. In a saved room creator
            // is empty, so clearing the owners leaves none.
            updateMembers: (field, people) =>
              work.change({ [field]: field === 'admins' && people.length === 0 ? creator : people }),
            infoModal: (kind) =>
              dispatch(
                kind === 'owner'
                  ? openGenericModal({ title: translate('owners_can'), body: <OwnerRights {...rights} /> })
                  : openGenericModal({ title: translate('members_can'), body: <MemberRights {...rights} /> }),
              ),
          }}
        />
        <NavigationController
          page={room.page}
          isNew={isNew}
          allowContinue={Boolean(room.name.trim())}
          allowSave={room.allowSave}
          onCancel={cancel}
          onBack={() => goTo(room.page - 1)}
          onContinue={() => goTo(room.page + 1)}
          onSave={save}
          onRequired={showRequired}
        />
      </ScrollableWrapper>
    </>
  );
}

/**
 * Gives screen readers a heading, which is the wizard's title while the room has no name.
 */
const StyledHeading = styled.h1`
  ${visuallyHidden}
`;
