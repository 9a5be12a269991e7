/*
 * Renders a heading and one item for each folder of the room, in the order of the context. The
 * provider supplies an empty array if the room has none, which leaves the heading alone.
 */
import { FolderItem } from 'app/_views/ListViews/ListItems/Folder/FolderItem';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { StyledHeading, StyledSection } from './styledComponents';

export function Folders() {
  const { folders } = useRoomInfoContext();
  return (
    <StyledSection>
      <StyledHeading as="h2">
        <Translate id="folders" />
      </StyledHeading>
      {folders.map((folder) => (
        <FolderItem key={folder.id} {...folder} />
      ))}
    </StyledSection>
  );
}
