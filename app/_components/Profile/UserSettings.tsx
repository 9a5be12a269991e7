import { Error as ErrorBox, Loader, UserAvatar } from 'app/_components/elements';
import { useMemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';

/** A member's profile. */
export function UserSettings({ userId }: { userId: number | string }) {
  const { loading, error, data: user } = useMemberProfile(userId);
  if (loading) return <Loader isRelative size={40} text="Loading profile" />;
  if (error || !user) return <ErrorBox error={error} />;
  return (
    <StyledCard>
      <UserAvatar user={user} size={120} />
      <StyledName as="h1">{user.displayName}</StyledName>
      {user.alias && <T6>@{user.alias}</T6>}
      {user.email && <StyledAddress href={`mailto:${user.email}`}>{user.email}</StyledAddress>}
    </StyledCard>
  );
}

const StyledCard = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 26rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 2rem 1rem;
  text-align: center;
`;

const StyledName = styled(T4)`
  margin: 0.5rem 0 0;
`;

const StyledAddress = styled.a`
  color: ${({ theme }) => theme.color.accentText};
`;
