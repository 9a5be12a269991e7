/*
 * Holds the member list of one room, with a separate flag for each kind of request: loading the
 * list, fetching more, adding and removing. The action that starts a request raises its flag, and
 * the one that delivers the result lowers it.
 */
import {
  ADD_MEMBERS_LOADING,
  APPEND_MORE_MEMBERS,
  GETTING_MORE_MEMBERS,
  MEMBERS_LIST_LOADED,
  MEMBERS_LIST_LOADING,
  REMOVE_MEMBER_LOADED,
  REMOVE_MEMBER_LOADING,
} from 'app/_actions/chatMembersActions';
import { tableReducer } from './tableReducer';

interface ChatMember {
  user_id: number;
  display_user_name: string;
  user_avatar_src?: string;
  is_admin?: number | boolean;
}

/**
 * Shared by the initial state and the error case, so that an error lowers every flag at once.
 */
const idle = { loading: false, itemLoading: false, addLoading: false, fetchMoreLoader: false };
const initialState = { ...idle, members: [] as ChatMember[], room_id: null as number | null };

interface MembersFields {
  roomId: number;
  members: ChatMember[];
  /** The list after the member was removed. */
  clonedMembers: ChatMember[];
}

/** The members of one chat room. */
export default tableReducer<typeof initialState, MembersFields>(initialState, {
  // The previous members stay in the state until the new list arrives.
  [MEMBERS_LIST_LOADING]: (state, { roomId }) => ({ ...state, loading: true, room_id: roomId }),
  [MEMBERS_LIST_LOADED]: (state, { roomId, members }) => ({
    ...state,
    loading: false,
    room_id: roomId,
    members,
    addLoading: false,
  }),
  [GETTING_MORE_MEMBERS]: (state) => ({ ...state, fetchMoreLoader: true }),
  // Adds at the end without looking for duplicates.
  [APPEND_MORE_MEMBERS]: (state, { members }) => ({
    ...state,
    members: [...state.members, ...members],
    fetchMoreLoader: false,
  }),
  [REMOVE_MEMBER_LOADING]: (state) => ({ ...state, itemLoading: true }),
  // The sender works out the shortened list; it replaces the whole one here.
  [REMOVE_MEMBER_LOADED]: (state, { clonedMembers }) => ({
    ...state,
    itemLoading: false,
    members: clonedMembers,
  }),
  // Lowered when the full list is loaded again.
  [ADD_MEMBERS_LOADING]: (state) => ({ ...state, addLoading: true }),
  // Allows another attempt after an error.
  MEMBERS_LIST_ERROR: (state) => ({ ...state, ...idle }),
});
