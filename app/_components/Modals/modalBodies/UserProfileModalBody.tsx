import { UserSettings } from 'app/_components/Profile';
import { StyledBorderLessContainer } from './styledComponents';

export default function UserProfileModalBody({ userId }: { userId: number }) {
  return (
    <StyledBorderLessContainer>
      <UserSettings userId={userId} />
    </StyledBorderLessContainer>
  );
}
