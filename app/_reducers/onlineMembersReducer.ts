/*
 * Tracks the connections of online members and the rooms they are in. Adding actions extend both
 * lists, while a removal or a full list brings lists worked out by the sender. Rooms can therefore
 * leave `onlineRooms` only through those last two.
 */
import {
  ADD_MEMBER,
  MEMBER_LIST,
  REMOVE_MEMBER,
  UPDATE_MEMBER,
  UPDATE_MEMBERS,
} from 'app/_actions/onlineMemberActions';
import { tableReducer } from './tableReducer';

interface Presence {
  user_id: number;
  info: { user_id: number; display_user_name?: string; user_avatar_src?: string };
  loop_ids: number[];
  current_socket_id: string;
}

const initialState = {
  /** One entry for each connection of a member. */
  members: [] as Presence[],
  /** Rooms in which somebody is online. */
  onlineRooms: [] as number[],
};

type OnlineState = typeof initialState;

interface OnlineFields extends OnlineState {
  user: Presence['info'];
  loop_ids: number[];
  current_socket_id: string;
  loopIds: number[];
  updates: Partial<OnlineState>;
}

/**
 * The `Set` drops duplicates and keeps the order: [3, 5] and [5, 8] give [3, 5, 8].
 */
const joined = (rooms: number[], others: number[]) => [...new Set([...rooms, ...others])];

/**
 * Appends without looking for an earlier entry, so a member with two connections has two entries.
 */
const addMember = (state: OnlineState, { user, loop_ids, current_socket_id }: OnlineFields): OnlineState => ({
  ...state,
  members: [...state.members, { user_id: user.user_id, info: user, loop_ids, current_socket_id }],
  onlineRooms: joined(state.onlineRooms, loop_ids),
});

/** Who is online and in which rooms. */
export default tableReducer<OnlineState, OnlineFields>(initialState, {
  [ADD_MEMBER]: addMember,
  [UPDATE_MEMBER]: addMember,
  // Replaces the members but only adds to the rooms.
  [UPDATE_MEMBERS]: (state, { members, loopIds }) => ({
    ...state,
    members,
    onlineRooms: joined(state.onlineRooms, loopIds),
  }),
  [REMOVE_MEMBER]: (state, { updates }) => ({ ...state, ...updates }),
  // A list that the action lacks becomes empty.
  [MEMBER_LIST]: (_, list) => ({ ...initialState, ...list }),
});
