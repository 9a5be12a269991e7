/*
 * Takes a room out of the normalized cache. The cached lists are forgotten first, then one ordered
 * change marks the room as not joined and filters it from the room list.
 */
import { type ApolloCache, gql, type Reference, type TypedDocumentNode } from '@apollo/client';
import type { RoomMembershipFragment } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { forgetHomefeed, forgetProfileRooms } from './forgetRoomLists';

const ROOM_MEMBERSHIP: TypedDocumentNode<RoomMembershipFragment> = gql`
  fragment roomMembership on Room {
    isMember
  }
`;

/** Removes a room from the whole cache after the member has left or deleted it. Late responses don't restore it. */
export function removeRoom({ cache, roomId }: { cache: ApolloCache; roomId: number | string }) {
  const id = toInteger(roomId);
  forgetProfileRooms(cache);
  forgetHomefeed(cache);
  changeInOrder(cache, (latest) => {
    latest.writeFragment({
      id: `Room:${id}`,
      fragment: ROOM_MEMBERSHIP,
      data: { __typename: 'Room', isMember: false },
    });
    latest.modify({
      fields: {
        // The rows are references, so the id is read through readField. The strict comparison
        // needs the converted number: 7 !== '7' is true and would keep the row.
        getRooms: (rooms: readonly Reference[], { readField }) =>
          rooms.filter((room) => readField('id', room) !== id),
      },
    });
  });
}
