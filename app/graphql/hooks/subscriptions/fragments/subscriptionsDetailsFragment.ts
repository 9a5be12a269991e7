import { gql } from '@apollo/client';

/** What a member follows; no more of a room than the settings show, since it may be one of 1,500. */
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
