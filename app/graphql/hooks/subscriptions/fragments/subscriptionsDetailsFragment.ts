import { gql } from '@apollo/client';

/** What a member follows. Selects only the room fields that the settings show, since there may be 1,500 rooms. */
export const SUBSCRIPTIONS_DETAILS_FIELDS = gql`
  fragment subscriptionsDetailsFields on Subscriptions {
    id
    hashtags
    rooms {
      name
      id
      isSubscribed
      iconUrl
      folders {
        id
        name
        form {
          id
          type
        }
        subscribed
      }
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
