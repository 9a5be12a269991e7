/*
 * Lists the room's admins as buttons that lead to their member page within the room. The admins
 * come from the room info context, the room's id from the URL.
 */
import { UserAvatar } from 'app/_components/elements';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useRoomInfoContext } from 'app/_views/ListViews/ListTypes/RoomInfo/Context/RoomInfoContext';
import type { RoomDetails } from 'app/graphql/hooks/rooms/RoomDetails';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useNavigate } from 'react-router';
import { StyledHeading, StyledSection } from './styledComponents';

/**
 * The provider replaces missing admins with an empty array, so the map needs no check. The heading
 * is then shown above an empty list.
 */
export function Admins() {
  const { admins } = useRoomInfoContext();
  return (
    <StyledSection>
      <StyledHeading as="h2">
        <Translate id="loop_owners" />
      </StyledHeading>
      <StyledList>
        {admins.map((admin) => (
          <li key={admin.id}>
            <Admin {...admin} />
          </li>
        ))}
      </StyledList>
    </StyledSection>
  );
}

/**
 * The props are the admin itself, spread by the list above. Taking the type from RoomDetails keeps
 * it in step with the query's data.
 */
function Admin(admin: RoomDetails['admins'][number]) {
  // A route parameter may be undefined, and the fallback keeps the id a string for the path.
  const { roomId = '' } = useRouteParams();
  const navigate = useNavigate();
  return (
    <StyledAdmin
      type="button"
      onClick={() => void navigate(pathTo(routes.roomMember, { roomId, userId: admin.id }))}
    >
      <UserAvatar user={admin} size={25} />
      <T6>{admin.displayName}</T6>
    </StyledAdmin>
  );
}

const StyledList = styled.ul`
  margin: 0;
  padding: 0;
  list-style: none;
`;

/**
 * A native button across the full width, so that the whole row can be clicked and reached by
 * keyboard. The resets make it look like plain text until it is hovered or focused.
 */
const StyledAdmin = styled.button`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  width: 100%;
  min-height: 2.5rem;
  padding: 0 0.5rem;
  border: none;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  text-align: start;
  cursor: pointer;
  ${focusRing}
  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
