/*
 * Changes in the Apollo cache whether the member follows a room or its folders, without a request.
 * The two are stored as separate flags, so a change is carried down from a room to its folders, or
 * up once all folders are followed. Each function sets one side only, and the caller combines
 * them.
 */
import { type ApolloCache, gql, type TypedDocumentNode } from '@apollo/client';
import type {
  FollowedFolderFragment,
  FollowedFoldersFragment,
  FollowedRoomFragment,
} from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';

const FOLLOWED_ROOM: TypedDocumentNode<FollowedRoomFragment> = gql`
  fragment followedRoom on Room {
    isSubscribed
  }
`;

const FOLLOWED_FOLDERS: TypedDocumentNode<FollowedFoldersFragment> = gql`
  fragment followedFolders on Room {
    folders {
      id
      subscribed
    }
  }
`;

const FOLLOWED_FOLDER: TypedDocumentNode<FollowedFolderFragment> = gql`
  fragment followedFolder on Folder {
    subscribed
  }
`;

/** Sets whether the member follows the room. */
export function followRoom(cache: ApolloCache, roomId: number, isSubscribed: boolean) {
  // Writing a fragment merges it into the record, so the room's other fields stay.
  changeInOrder(cache, (latest) =>
    latest.writeFragment({
      id: `Room:${roomId}`,
      fragment: FOLLOWED_ROOM,
      data: { __typename: 'Room', isSubscribed },
    }),
  );
}

/** Sets whether the member follows the room's folders, which changes with the room. */
export function followFoldersOfRoom(cache: ApolloCache, roomId: number, subscribed: boolean) {
  changeInOrder(cache, (latest) => {
    for (const { id } of foldersOf(latest, roomId)) {
      latest.writeFragment({
        id: `Folder:${id}`,
        fragment: FOLLOWED_FOLDER,
        data: { __typename: 'Folder', subscribed },
      });
    }
  });
}

/** Following the last folder also follows the room. */
export function followRoomOfFolders(cache: ApolloCache, roomId: number) {
  // Reads the folders from the cache, so they have to be updated first. With one of three still
  // unfollowed, the room keeps its flag.
  if (foldersOf(cache, roomId).every(({ subscribed }) => subscribed)) followRoom(cache, roomId, true);
}

function foldersOf(cache: ApolloCache, roomId: number) {
  return cache.readFragment({ id: `Room:${roomId}`, fragment: FOLLOWED_FOLDERS })?.folders ?? [];
}
