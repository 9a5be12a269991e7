/*
 * Fills the details side of the search page by what the URL holds: a post, or else a member's
 * profile, or else a card with a magnifying glass. It uses the same routing hooks as the pages of
 * a room, so both read the ids in the same way.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Glyph } from 'app/_components/Icon/Glyph';
import { UserSettings } from 'app/_components/Profile';
import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import { usePostRouting } from 'app/_views/PostViews/usePostRouting';
import { useRoomMemberRouting } from 'app/_views/RoomViews/useRoomMemberRouting';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';

/** The post or member of the URL. */
export function SearchDetails() {
  const { isValidPostId } = usePostRouting();
  const { isValidMemberId, userId } = useRoomMemberRouting();
  // Called before the early returns although only the profile uses it, since hooks must run in the
  // same order on each render.
  const { toggleRightDrawer } = useAppDrawers();
  // The post comes first, so a URL with both ids shows the post, as it does in a room.
  if (isValidPostId) return <PostDetailsComponent />;
  if (isValidMemberId) return <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />;
  return (
    <StyledPage>
      <StyledCard>
        <StyledIconBox>
          <Glyph icon={faMagnifyingGlass} />
        </StyledIconBox>
      </StyledCard>
    </StyledPage>
  );
}

/**
 * The padding counts towards the maximum width, so the card inside is at most 48.5rem wide.
 */
const StyledPage = styled.div`
  box-sizing: border-box;
  min-width: 20rem;
  max-width: 50rem;
  margin: 0 auto;
  padding: 0.75rem;
`;

/**
 * At a root font size of 16px, a window 900px high gives a card of at least 820px.
 */
const StyledCard = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  min-height: calc(100vh - 5rem);
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledIconBox = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  width: 80px;
  height: 80px;
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.accentText};
  font-size: 2rem;
`;
