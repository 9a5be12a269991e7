/*
 * Shows the settings of the user with the given id in a scrolling dialog box.
 */
import { UserSettings } from 'app/_components/Profile';
import type { DrawerContextValue } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { StyledBorderLessContainer } from './styledComponents';

interface UserProfileProps {
  userId: number;
  /** Opens the right drawer from the profile. */
  toggleRightDrawer?: DrawerContextValue['toggleRightDrawer'];
}

export default function UserProfileModalBody({ userId, toggleRightDrawer }: UserProfileProps) {
  return (
    <StyledContainer>
      <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
    </StyledContainer>
  );
}

/**
 * The container's `max-height` of `calc(100vh - 15rem)` limits this height. In a window 1000px
 * high with a root font of 16px, the box is 1000 - 240 = 760px high, however little a tab
 * contains.
 */
const StyledContainer = styled(StyledBorderLessContainer)`
  /* The maximum height for every tab. With a fixed height, the content scrolls below the tabs. */
  height: 100vh;
`;
