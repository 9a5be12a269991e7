import { type ApolloCache, gql, type TypedDocumentNode } from '@apollo/client';
import type { RoomMembershipFragment } from '__generated__/operations';
import { forgetRoomLists } from './forgetRoomLists';

const ROOM_MEMBERSHIP: TypedDocumentNode<RoomMembershipFragment> = gql`
  fragment roomMembership on Room {
    isMember
  }
`;

/**
 * Takes a room that the member has left or deleted out of everything cached. Lists of their own rooms leave it out
 * from now on (`typePolicies`), even when an answer from before still arrives.
 */
export function removeRoom({ cache, roomId }: { cache: ApolloCache; roomId: number | string }) {
  forgetRoomLists(cache);
  cache.writeFragment({
    id: `Room:${roomId}`,
    fragment: ROOM_MEMBERSHIP,
    data: { __typename: 'Room', isMember: false },
  });
}
