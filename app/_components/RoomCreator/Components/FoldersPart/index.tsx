/*
 * Lists a room's folders as editable rows and offers a button to add more. The folders live with
 * the parent: rows report edits, removals and previews through callbacks, which are bound here to
 * the folder concerned. A folder stays in the list while its deletion is pending, but its row is
 * inert.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { Button } from 'app/_components/FormElements/NewButton';
import type { RoomCreatorFolder } from 'app/_components/RoomCreator/Utils/roomRecord';
import { Blurb, Part, PartTitle } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { FolderFormItem } from './FolderFormItem';

export interface FoldersPartProps {
  folders: RoomCreatorFolder[];
  /** The forms that a folder can use. */
  forms: FormDefinition[];
  /** Folders whose deletion is pending. */
  foldersBeingDeleted: RoomCreatorFolder[];
  addNewFolder: () => void;
  /**
   * Receives only the changed fields, possibly along with form_id, so the parent has to merge them
   * into the folder with this ID.
   */
  updateFolderInfo: (id: RoomCreatorFolder['folder_id'], info: Partial<RoomCreatorFolder>) => void;
  /**
   * Gets the whole folder, whereas updates are addressed by ID.
   */
  removeFolder: (folder: RoomCreatorFolder) => void;
  /**
   * The ID is undefined for a folder that has no form yet, so the callback must cope with that.
   */
  previewForm: (formId: number | undefined) => void;
}

/** With this many folders, a second button is shown below them. */
const MANY = 5;

/** The second step: the folders and their forms. */
export function FoldersComponent({
  folders,
  forms,
  foldersBeingDeleted,
  addNewFolder,
  updateFolderInfo,
  removeFolder,
  previewForm,
}: FoldersPartProps) {
  const { translate } = useTranslation();
  // A function rather than an element, because the same button is needed at two widths: automatic
  // beside the title and full below the list.
  const addButton = (width: string) => (
    <Button center width={width} leftIcon={faPlus} text={translate('add_folder')} onClick={addNewFolder} />
  );
  // Pending deletions are found by folder_id and not by object identity, so an edited copy of a
  // folder still matches. With 4 folders there is one add button, and from 5 on there are two.
  return (
    <StyledPart id="room-creator--folders-container">
      <StyledHeading>
        <PartTitle>{translate('folders_and_forms')}</PartTitle>
        {addButton('auto')}
      </StyledHeading>
      <Blurb>{translate('room_creator_folder_form_blurb')}</Blurb>
      {folders.map((folder) => (
        <FolderFormItem
          key={folder.folder_id}
          folder={folder}
          forms={forms}
          isDeleting={foldersBeingDeleted.some(({ folder_id }) => folder_id === folder.folder_id)}
          onChange={(info) => updateFolderInfo(folder.folder_id, info)}
          onRemove={() => removeFolder(folder)}
          onPreview={() => previewForm(folder.form_id)}
        />
      ))}
      {folders.length >= MANY && addButton('100%')}
    </StyledPart>
  );
}

const StyledPart = styled(Part)`
  min-height: 600px;
`;

const StyledHeading = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
`;
