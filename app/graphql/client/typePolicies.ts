import type { FieldMergeFunction, FieldPolicy, TypePolicies } from '@apollo/client';
import {
  defaultDataIdFromObject,
  type InMemoryCacheConfig,
  type KeyArgsFunction,
} from '@apollo/client/cache';
import { rowsOf } from '__generated__/lists';
import { mapValues } from 'es-toolkit';
import { pagedList } from './pagedList';
import { joinThread } from './threadInParts';

/** The newest answer holds the whole list; nothing of the older one survives. */
const replace: FieldMergeFunction<unknown[] | null> = (_existing, incoming) => [...(incoming ?? [])];

type RoomProps = Record<string, unknown>;

const ROOM_LISTS = ['dashboards', 'options', 'roomActions', 'settings'];
const ROOM_VALUES = ['defaultValue', 'listItemType', 'selectedDashboard', 'roomDetails', 'postCreationInfo'];

/** Keeps of a room's properties what the screens read. */
const rebuildRoomProps: FieldMergeFunction<RoomProps | null> = (_existing, incoming) => {
  if (!incoming) return incoming;
  const lists = ROOM_LISTS.map((key) => [key, Array.isArray(incoming[key]) ? [...incoming[key]] : undefined]);
  const values = ROOM_VALUES.map((key) => [key, incoming[key]]);
  return Object.fromEntries([...lists, ...values].filter(([, value]) => value !== undefined));
};

/** Whether a member administers a room is kept for each room: the one that the operation asks about. */
const forEachRoom: KeyArgsFunction = (_args, { variables }) =>
  String(variables?.roomId ?? variables?.input?.roomId ?? variables?.input?.id);

/** Whose follows an answer tells of: those of the member that the operation names, otherwise the asker's own. */
const forEachFollower: KeyArgsFunction = (_args, { variables }) => variables?.input?.userId?.toString();

/** What a dashboard counts of a member belongs to that dashboard, as it was asked for. */
const forEachDashboard: KeyArgsFunction = (_args, { variables }) =>
  JSON.stringify({ ...variables?.input, cursor: undefined });

/** The lists that load page by page: those that the schema tells of, and those whose rows it has no type for. */
export const pagedLists: Record<string, FieldPolicy> = {
  ...mapValues(rowsOf, (rows) => pagedList(rows)),
  getChatMessages: pagedList(rowsOf.getChatMessages, { growsAtFront: true }),
  getTaskDashboard: pagedList('taskDashboard.posts'),
  getTrainingDashboard: pagedList('trainingDashboard.items'),
};

/**
 * The record that an object of an answer belongs to. Statistics of a post's answers have none: some servers give those
 * of all answers the same id, and each server has a name of its own for their type.
 */
export const dataIdFromObject: InMemoryCacheConfig['dataIdFromObject'] = (object, context) =>
  'users' in object && 'counts' in object ? undefined : defaultDataIdFromObject(object, context);

/** How the cache joins a new answer with what it holds; elsewhere the new value simply takes the old one's place. */
export const typePolicies: TypePolicies = {
  ChatMessage: {
    fields: { atoms: { merge: replace }, content: { merge: (_, text: string | null) => text ?? '' } },
  },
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
  // Only ever read by the month, which has hundreds: records of their own would take twice the time.
  CalendarEvent: { keyFields: false },
  Subscriptions: {
    fields: { rooms: { merge: replace }, users: { merge: replace }, savedSearches: { merge: replace } },
  },
  Query: {
    fields: {
      // A post that another answer brought in full, as when it was published, needs no request of its own.
      getPost: (known, { args, toReference }) =>
        known ?? toReference({ __typename: 'Post', id: args?.postId }),
      // Asked for without an id as the app starts, when nobody knows yet who is signed in.
      getUserClientSettings: (known, { args, toReference }) =>
        known ?? toReference({ __typename: 'UserClientSettings', id: args?.userId }),
      getMyMenu: { merge: (_, menu: object | null) => ({ order: [], menuItems: {}, ...menu }) },
      getOnlineUsers: { merge: replace },
      // Their numbers are asked for apart from their names.
      getPostViews: { merge: true },
      getPostViewerInputStats: { merge: true },
      getPostComments: { merge: joinThread },
      searchForEvents: { merge: replace },
      ...pagedLists,
    },
  },
};
