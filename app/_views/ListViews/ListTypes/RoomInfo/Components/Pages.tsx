/*
 * Combines two contexts: the room info supplies the pages, and the room's post list context tells
 * which one is open. Clicking a page reveals the details side of the split pane and changes the
 * URL.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { LinkBase } from 'app/_views/ListViews/ListItems/Base/LinkBase';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import type { RoomPageLink } from 'app/graphql/hooks/rooms/RoomDetails';
import { serverPhrase, Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useNavigate } from 'react-router';
import { NamedIcon } from './NamedIcon';
import { StyledHeading, StyledSection } from './styledComponents';

/** Links to the room's dashboard pages, which open beside the list. */
export function Pages() {
  // The default covers a room for which the server sends no pages; the heading then stands alone.
  const { pages = [] } = useRoomInfoContext();
  const { dashboardPage } = useRoomPostListContext();
  // Each wrapper gets an id made from the page's key, so the key stats gives room-page-stats. The
  // same key is compared with dashboardPage to highlight the open page.
  return (
    <StyledSection>
      <StyledHeading as="h2">
        <Translate id="pages" />
      </StyledHeading>
      {pages.map((page) => (
        <ShowHideWrapper key={page.key} id={`room-page-${page.key}`} variant="inner">
          <Page page={page} selected={dashboardPage === page.key} />
        </ShowHideWrapper>
      ))}
    </StyledSection>
  );
}

function Page({ page: { icon, label, href }, selected }: { page: RoomPageLink; selected: boolean }) {
  const { setShowDetails } = useSplitPaneContext();
  const navigate = useNavigate();
  // Changing the URL is not enough, since the page opens beside the list: the split pane is also
  // told to show its details.
  const open = () => {
    setShowDetails(true);
    void navigate(href);
  };
  return (
    <LinkBase
      padded
      selected={selected}
      leftIconComponent={<NamedIcon name={icon} />}
      label={<Translate id={serverPhrase(label)} />}
      onClick={open}
    />
  );
}
