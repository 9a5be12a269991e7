import type { FieldMergeFunction, FieldPolicy, TypePolicies } from '@apollo/client';
import {
  defaultDataIdFromObject,
  type InMemoryCacheConfig,
  type KeyArgsFunction,
} from '@apollo/client/cache';
import { rowsOf } from '__generated__/lists';
import { mapValues } from 'es-toolkit';
import { pagedList } from './pagedList';
import { mergeThread } from './threadInParts';

/** The new list replaces the old one; nothing is merged. */
const replace: FieldMergeFunction<unknown[] | null> = (_existing, incoming) => [...(incoming ?? [])];

type RoomProps = Record<string, unknown>;

const ROOM_LISTS = ['dashboards', 'options', 'roomActions', 'settings'];
const ROOM_VALUES = ['defaultValue', 'listItemType', 'selectedDashboard', 'roomDetails', 'postCreationInfo'];

/** Keeps only the properties of a room that the app reads. */
const rebuildRoomProps: FieldMergeFunction<RoomProps | null> = (_existing, incoming) => {
  if (!incoming) return incoming;
  const lists = ROOM_LISTS.map((key) => [key, Array.isArray(incoming[key]) ? [...incoming[key]] : undefined]);
  const values = ROOM_VALUES.map((key) => [key, incoming[key]]);
  return Object.fromEntries([...lists, ...values].filter(([, value]) => value !== undefined));
};

/** Caches `isRoomAdmin` for each room, taken from the operation's variables. */
const forEachRoom: KeyArgsFunction = (_args, { variables }) =>
  String(variables?.roomId ?? variables?.input?.roomId ?? variables?.input?.id);

/** Caches follows for each member: the one in the operation's variables, otherwise the member who is signed in. */
const forEachFollower: KeyArgsFunction = (_args, { variables }) => variables?.input?.userId?.toString();

/** Caches a member's figures for each dashboard and its filters. */
const forEachDashboard: KeyArgsFunction = (_args, { variables }) =>
  JSON.stringify({ ...variables?.input, cursor: undefined });

/** The paged lists: those that the schema declares, and those whose rows it has no type for. */
export const pagedLists: Record<string, FieldPolicy> = {
  ...mapValues(rowsOf, (rows) => pagedList(rows)),
  getChatMessages: pagedList(rowsOf.getChatMessages, { growsAtFront: true }),
  getTaskDashboard: pagedList('taskDashboard.posts'),
  getTrainingDashboard: pagedList('trainingDashboard.items'),
};

/**
 * The cache id of an object. Statistics of viewer responses get none: some servers give all of them the same id, and
 * each server names their type differently.
 */
export const dataIdFromObject: InMemoryCacheConfig['dataIdFromObject'] = (object, context) =>
  'users' in object && 'counts' in object ? undefined : defaultDataIdFromObject(object, context);

/** How the cache merges new data into what it has. Fields without a policy are replaced. */
export const typePolicies: TypePolicies = {
  ChatMessage: {
    fields: { atoms: { merge: replace }, content: { merge: (_, text: string | null) => text ?? '' } },
  },
  Post: { fields: { privatePostRecipients: { merge: replace } } },
  PostContent: { fields: { attachments: { merge: replace } } },
  PostCommentContent: { fields: { attachments: { merge: replace } } },
  Room: {
    fields: {
      members: { merge: replace },
      folders: { merge: replace },
      isSubscribed: { keyArgs: forEachFollower },
      typeSpecificProps: { merge: rebuildRoomProps },
    },
  },
  Folder: { fields: { subscribed: { keyArgs: forEachFollower } } },
  Notification: { fields: { notificationList: { merge: replace } } },
  ViewerInputStats: { fields: { users: { merge: replace } } },
  UserClientSettings: { fields: { redesignTutorials: { merge: replace } } },
  User: {
    fields: {
      emails: { merge: replace },
      groups: { merge: replace },
      isRoomAdmin: { keyArgs: forEachRoom },
      typeSpecificProps: { keyArgs: forEachDashboard },
    },
  },
  // Events are only read by the month, which has hundreds. Separate records would double the time.
  CalendarEvent: { keyFields: false },
  Subscriptions: {
    fields: { rooms: { merge: replace }, users: { merge: replace }, savedSearches: { merge: replace } },
  },
  Query: {
    fields: {
      // A post that another response contained in full, as after publishing, needs no request.
      getPost: (known, { args, toReference }) =>
        known ?? toReference({ __typename: 'Post', id: args?.postId }),
      // Requested without an id when the app starts, before it knows who is signed in.
      getUserClientSettings: (known, { args, toReference }) =>
        known ?? toReference({ __typename: 'UserClientSettings', id: args?.userId }),
      getMyMenu: { merge: (_, menu: object | null) => ({ order: [], menuItems: {}, ...menu }) },
      getOnlineUsers: { merge: replace },
      // The counts are fetched separately from the names.
      getPostViews: { merge: true },
      getPostViewerInputStats: { merge: true },
      getPostComments: { merge: mergeThread },
      searchForEvents: { merge: replace },
      ...pagedLists,
    },
  },
};
