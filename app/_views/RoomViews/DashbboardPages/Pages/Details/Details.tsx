/*
 * Shows a room's links and description on a wide dashboard card under the room's banner. The room
 * comes from the post list context, so nothing is loaded here and the component has to be rendered
 * where that context is available. Base crops the banner and draws the header around this content.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { SelectItemToRead } from 'app/_views/PostViews/SelectItemToRead';
import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { RoomDescriptionLinks } from 'app/plugins/RoomDescriptionLinks';
import styled from 'app/theme/styled';

/** The room's description. */
export function Details() {
  const { roomId, roomName, roomBanner, roomDetails } = useRoomPostListContext();
  // The browser tab gets the room's name, while the card itself is labelled with a general phrase.
  useDocumentTitle(roomName);
  return (
    <Base
      type={DashboardPageType.details}
      label={<Translate id="about_the_room" />}
      bannerIcon={roomBanner}
      variant="large"
    >
      <StyledContent>
        <RoomDescriptionLinks roomId={roomId} />
        <MessageHTMLContent textContent={roomDetails} />
        <SelectItemToRead hasRoomDetails={roomDetails !== ''} />
      </StyledContent>
    </Base>
  );
}

const StyledContent = styled.div`
  padding: 1rem;
`;
