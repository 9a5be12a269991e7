/*
 * Holds the selection of room fields that GET_ROOM spreads into its query. Nested objects select
 * their ids, which lets Apollo store them as entities, so a mutation that returns the same id
 * updates this data.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { RoomDetailsFieldsFragment } from '__generated__/operations';

export const ROOM_DETAILS_FIELDS: TypedDocumentNode<RoomDetailsFieldsFragment> = gql`
  fragment roomDetailsFields on Room {
    name
    id
    isSubscribed
    admins {
      id
      displayName
      avatarSrc
      alias
    }
    members {
      id
      displayName
      alias
      avatarSrc
      isRoomAdmin
    }
    totalMembers
    folders {
      id
      name
      subscribed
      form {
        id
        type
      }
      typeSpecificProps
    }
    showPostsInHomefeed
    isPrivate
    iconUrl
    typeSpecificProps
    type
    isMember
    bannerIconUrl
  }
`;
