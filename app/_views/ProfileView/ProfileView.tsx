import { UserSettings } from 'app/_components/Profile';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { useRouteParams } from 'app/navigation/routeParams';
import styled from 'app/theme/styled';
import { Navigate, useLocation } from 'react-router';

/**
 * A profile on its own page. URLs without a member, such as those of the subscriptions, open a tab of the member's
 * own profile.
 */
export default function ProfileView() {
  const { data: viewer } = useUser();
  const { userId = viewer?.id ?? '' } = useRouteParams();
  const { pathname } = useLocation();
  const { toggleRightDrawer } = useAppDrawers();
  const openTab = (hash: string) => (
    <Navigate replace to={{ pathname: pathTo(routes.profile, { userId }), hash }} />
  );
  if (pathname.includes('subscribed')) return openTab('#subscriptions');
  if (pathname.includes('profileNotifications')) return openTab('#notifications');
  return (
    <StyledPage>
      <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
    </StyledPage>
  );
}

const StyledPage = styled.div`
  height: calc(100% - 1rem);
  overflow-y: auto;
`;
