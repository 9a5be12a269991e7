import { gql } from '@apollo/client';

/** What a member follows. */
export const SUBSCRIPTIONS_DETAILS_FIELDS = gql`
  fragment subscriptionsDetailsFields on Subscriptions {
    id
    hashtags
    rooms {
      name
      id
      isSubscribed
      iconUrl
      members {
        id
        displayName
        avatarSrc
      }
      totalMembers
      folders {
        id
        name
        form {
          id
          type
        }
        subscribed
      }
      isPrivate
      typeSpecificProps
    }
    users {
      id
      displayName
      avatarSrc
      roomsIdsAdminOf
      adminLevel
      external
      email
      groupIds
      alias
    }
    savedSearches {
      id
      name
      params
      subscribed
      createdTimestamp
      typeSpecificProps
    }
  }
`;
