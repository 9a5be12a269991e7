import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room';
import { type RoomListType, useRoomList } from 'app/graphql/hooks/rooms/query/useRoomList';
import { ListEnd } from './ListEnd';
import { useListInPanel } from './useListInPanel';

interface SharedRoomListProps {
  userId: number | string;
  /** Undefined for the rooms that the member belongs to. */
  type?: RoomListType;
}

/** The rooms of a member, or the courses that they have completed. */
export function SharedRoomList({ userId, type }: SharedRoomListProps) {
  const list = useRoomList({ userId, type: type ?? '' });
  const { error, roomList, refetch } = list;
  const { end } = useListInPanel({ ...list, items: roomList ?? [] });
  if (!roomList) {
    return error ? <FailedLoad error={error} onRetry={refetch} /> : <Loader isRelative size={100} />;
  }
  return (
    <>
      {roomList.map((room) => (
        <RoomItem key={room.id} {...room} />
      ))}
      <ListEnd {...end} />
    </>
  );
}
