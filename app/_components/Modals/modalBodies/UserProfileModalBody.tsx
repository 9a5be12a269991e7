import { UserSettings } from 'app/_components/Profile';
import type { DrawerContextValue } from 'app/navigation/DrawerContext';
import { StyledBorderLessContainer } from './styledComponents';

interface UserProfileProps {
  userId: number;
  /** For what the profile opens beside the page. */
  toggleRightDrawer?: DrawerContextValue['toggleRightDrawer'];
}

export default function UserProfileModalBody({ userId, toggleRightDrawer }: UserProfileProps) {
  return (
    <StyledBorderLessContainer>
      <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
    </StyledBorderLessContainer>
  );
}
