/*
 * Shows the members of a room with a search field and, for room admins, a way to add members.
 * Typed text reaches the list only after a pause, as searchValue, which selects both the query
 * filters and the name of the list. Members loads the rows, pages through them with useListInPanel
 * and refreshes them when the subscription reports a change.
 */
import { faUserPlus } from '@fortawesome/free-solid-svg-icons/faUserPlus';
import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { Button } from 'app/_components/FormElements';
import { LongList } from 'app/_components/LongList';
import { AddMembers } from 'app/_components/Modals/modalBodies/RoomMembersModalBody/AddMembers';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { toInteger } from 'app/_helpers/toInteger';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { FilterInput } from 'app/_views/ListViews/ListFilterComponents';
import { UserItem } from 'app/_views/ListViews/ListItems/User';
import { ListPanel } from 'app/_views/ListViews/ListPanel';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { useAddMembersToRoom, useIsRoomAdmin, useRoom } from 'app/graphql/hooks/rooms';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUserList } from 'app/graphql/hooks/user/query/useUserList';
import { useUserListSubscription } from 'app/graphql/hooks/user/subscriptions/useUserListSubscription';
import { useRouteParams } from 'app/navigation/routeParams';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useEffect, useState } from 'react';
import { useNavigate } from 'react-router';
import { ListEnd } from './ListEnd';
import { useListInPanel } from './useListInPanel';

/**
 * Milliseconds without typing before the search starts.
 */
const KEYWORD_PAUSE = 500;

/** The members of a room. */
export function UserList({ roomId }: { roomId: string }) {
  // The member count belongs to the room in the context, so it is left out until that room is
  // there.
  const { membersLength, renderComponent: isRoomHere } = useRoomPostListContext();
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const searchLabel = useTranslate({ id: 'search' });
  const [searchValue, setSearchValue] = useState('');
  const search = useDebounce(setSearchValue, KEYWORD_PAUSE);
  // Cancels a pending search on unmount, so that it can't set state afterwards.
  useEffect(() => () => search.cancel(), [search]);
  return (
    <ErrorBoundary>
      <ListPanel>
        <StyledLabel as="p">
          <Translate id="room_members" />: {isRoomHere && membersLength}
        </StyledLabel>
        <FilterInput aria-label={searchLabel} onChange={search} />
        {isRoomAdmin && <AddMembersButton roomId={roomId} />}
        <Members roomId={roomId} searchValue={searchValue} />
      </ListPanel>
    </ErrorBoundary>
  );
}

function AddMembersButton({ roomId }: { roomId: string }) {
  const { data: room } = useRoom({ roomId: toInteger(roomId) });
  const { addMembersToRoom } = useAddMembersToRoom({ roomId });
  const { enqueueError } = useErrorSnackbar();
  const navigate = useNavigate();
  // Chats have no room editor, so members are added here.
  if (room.type === 'chat') {
    // The catch turns a failed addition into a snackbar; without it, the rejected promise would go
    // unhandled.
    return (
      <StyledPicker>
        <AddMembers
          membersIds={[]}
          onAdd={(users) => void addMembersToRoom(users).catch((error: Error) => enqueueError(error.message))}
        />
      </StyledPicker>
    );
  }
  return (
    <Button
      tertiary
      withBorder
      padded
      rightIcon={faUserPlus}
      text={<Translate id="add_members" />}
      // The last page of the room editor, where members are added.
      onClick={() => void navigate(pathTo(routes.roomEditor, { roomId }, { page: 4 }))}
    />
  );
}

function Members({ roomId, searchValue }: { roomId: string; searchValue: string }) {
  // An empty search sends no searchValue at all, so clearing the field leads back to the
  // unfiltered list.
  const list = useUserList({ id: roomId, filters: searchValue ? { searchValue } : {} });
  const { error, userList, refetch } = list;
  // Searching for "ann" in room 12 gives "members-12-ann". The changed name makes useListInPanel
  // refresh a list that isn't loading, and as the key it remounts LongList.
  const name = `members-${roomId}-${searchValue}`;
  const { bringUpToDate, end } = useListInPanel({ ...list, name, items: userList ?? [] });
  // Refreshes a cached list on mount, since it gets no live events while another tab is shown.
  const [isSeenAgain] = useState(userList !== undefined);
  // Calls for a refresh in two cases: a change reported by the subscription, and a list that was
  // already there at mount. isSeenAgain keeps its first value, so rows that arrive later don't
  // count as seen again.
  useRefreshOn(bringUpToDate, [useUserListSubscription({ roomId }).userListHasChanged, isSeenAgain]);
  // Without a userId in the route this is NaN, which equals no id, so no row is selected.
  const selectedId = Number(useRouteParams().userId);
  const label = useTranslate({ id: 'members' });

  // Once rows exist, a failed request no longer hides them.
  if (!userList) {
    return error ? (
      <FailedLoad error={error} onRetry={refetch} />
    ) : (
      <Loader isRelative size={40} text={<Translate id="loading_members" />} />
    );
  }
  if (userList.length === 0) return <NoItemsInList />;
  return (
    <>
      <LongList key={name} name={name} label={label} items={userList} selectedId={selectedId}>
        {(member) => <UserItem {...member} />}
      </LongList>
      <ListEnd {...end} />
    </>
  );
}

const StyledLabel = styled(T6)`
  margin: 0 0 0.5rem;
  color: ${({ theme }) => theme.color.fadedText};
`;

const StyledPicker = styled.div`
  margin-bottom: 0.5rem;
`;
