/*
 * Renders a member as a row with avatar, name, email and badge, and opens the profile on a click.
 * The current route supplies the rest: the room whose menu may be offered, the selected member,
 * and which of three profile paths is used.
 */
import { UserAvatar } from 'app/_components/elements';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { UserBase } from 'app/_views/ListViews/ListItems/Base/UserBase';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { ListItem } from 'app/navigation/SplitPane';
import { useLocation, useNavigate } from 'react-router';
import { Actions } from './Actions';
import { Badge, BadgeText } from './Badge';
import type { ListedMember } from './ListedMember';

/** The row of a member. In a room, administrators also get a menu to manage the member. */
export function UserItem({ clickable = true, ...user }: ListedMember & { clickable?: boolean }) {
  // Outside a room the id becomes an empty string, which the check for canManage relies on.
  const { roomId = '', userId } = useRouteParams();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();
  // The hook stands first so that it is called on every render. Behind the comparison it would be
  // skipped outside rooms, which breaks the order of hooks.
  const canManage = useIsRoomAdmin({ roomId }) && roomId !== '';
  const selected = Number(userId) === user.id;
  // Falls back to the alias for an empty name as well as for a missing one, and the avatar uses
  // the same result.
  const displayName = user.displayName || user.alias || '';
  return (
    <ListItem
      clickable={clickable}
      selected={selected}
      onClick={() => void navigate(getProfilePath(user.id, { pathname, search, roomId }))}
    >
      <UserBase
        userAvatar={<UserAvatar user={{ avatarSrc: user.avatarSrc ?? null, displayName }} size={64} />}
        sectionLabel={<Translate id="profile" />}
        title={displayName}
        email={user.email?.replaceAll(',', ', ')}
        badge={<Badge badge={getBadge(user)} />}
        extraActions={canManage && <Actions user={user} roomId={roomId} />}
        selected={selected}
      />
    </ListItem>
  );
}

/** In rooms and in the search, a profile opens beside the list. Elsewhere it has its own page. */
function getProfilePath(
  userId: number,
  { pathname, search, roomId }: { pathname: string; search: string; roomId: string },
) {
  if (pathname.startsWith('/rooms')) return pathTo(routes.roomMember, { roomId, userId });
  // Keeps the query string, so the search beside the profile stays as it was. With "?q=ann", the
  // new path ends in "?q=ann" too.
  if (pathname.startsWith('/search')) return pathTo(routes.searchMember, { userId }) + search;
  return pathTo(routes.profile, { userId });
}

/**
 * A member has one badge at most, and the order sets the priority: a disabled owner is shown as
 * disabled, an external owner as owner.
 */
function getBadge({ disabled, isRoomAdmin, external }: ListedMember) {
  if (disabled) return BadgeText.disabled;
  if (isRoomAdmin) return BadgeText.owner;
  return external ? BadgeText.external : undefined;
}
