/*
 * Shows where a post belongs: as links to the room and folder in view mode, and as two fields
 * otherwise. A placeholder stands in until the post has loaded.
 */
import { ContentLoader } from 'app/_components/elements';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { FolderAutoComplete } from 'app/_views/AddPost/FolderAutoComplete';
import { RoomAutoComplete } from 'app/_views/AddPost/RoomAutoComplete';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Link } from 'react-router';

/** The post's room and folder, which can be changed in edit mode. */
export function RegularPostRoomFolderView() {
  const { saved, state, mode } = usePostContextState();
  if (!saved) return <ContentLoader width="12rem" />;
  const { room, folder } = saved;
  if (mode !== PostContextMode.view) {
    // A room picked in the form takes precedence over the saved one. It is also the key of the
    // folder field: if the saved room is 5 and the member picks 8, the key changes from 5 to 8 and
    // React mounts a new field, so nothing kept inside the old one carries over. Without any room,
    // there is no folder field.
    const roomId = state.roomId ?? room?.id;
    return (
      <div>
        <RoomAutoComplete />
        {roomId && <FolderAutoComplete key={roomId} label={<Translate id="folder" />} />}
      </div>
    );
  }
  // Without a room the folder isn't shown either, since its link needs the room's id.
  if (!room) return null;
  return (
    <StyledPlace>
      <Link to={pathTo(routes.room, { roomId: room.id })}>{room.name}</Link>
      {folder && (
        <>
          <span aria-hidden="true">&gt;</span>
          <Link to={pathTo(routes.room, { roomId: room.id }, { folder: folder.id })}>{folder.name}</Link>
        </>
      )}
    </StyledPlace>
  );
}

/**
 * The links take on the grey of the line and are underlined only under the pointer.
 */
const StyledPlace = styled(T6)`
  display: flex;
  flex-wrap: wrap;
  gap: 0 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};

  a {
    color: inherit;
    text-decoration: none;
    overflow-wrap: anywhere;
    ${focusRing}
  }
  a:hover {
    text-decoration: underline;
  }
`;
