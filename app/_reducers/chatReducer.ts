/*
 * Holds the messages of the open room with its settings, subscription and loading flags. Opening a
 * room resets everything, its info then fills the list, and later actions add messages at the end
 * or older ones at the front. Pages arrive newest first but are kept oldest first, so each page is
 * reversed on its way in. The `type` field records how the list should scroll after a change.
 */
import {
  ATOM_UPLOADED,
  CREATE_DUMMY_VIDEO_ITEM,
  FETCH_MORE_MESSAGES,
  LOAD_CHAT_INFO,
  LOAD_CHAT_ROOM,
  MESSAGE_SENT,
  MESSAGE_SENT_ERROR,
  RENAME_CHAT,
  REPLACE_DUMMY_VIDEO_ITEM,
  SENDING_MESSAGE,
  SHOW_LOADER,
  SHOWING_ALL_MESSAGES,
  STOP_ATOM_LOADING,
  SWITCH_SCROLL_TYPE,
  TOGGLE_CHAT_SUBSCRIBING,
  TOGGLE_CHAT_SUBSCRIPTION,
  UNSHIFT_MORE_MESSAGES,
  UPDATE_MEMBERS_COUNT,
  UPLOADING_ATOM,
} from 'app/_actions/chatActions';
import { ADD_OR_APPEND_ATOM, ADD_OR_APPEND_MSG } from 'app/_actions/websocketActions';
import { tableReducer } from './tableReducer';

interface Message {
  /** "temp" and a number while the message's video is uploading. */
  post_id: number | string;
}

interface ChatRecord {
  chat_name?: string;
  members_count?: number;
  /** Newest first. */
  posts?: Message[];
  total_posts?: number;
  users_can_leave?: unknown;
}

const initialState = {
  loading: false,
  chatRoomId: 0,
  settings: {} as ChatRecord,
  newMsgId: 0 as Message['post_id'],
  errorMsg: false as unknown,
  roomLoader: true,
  subscribed: 0 as number | boolean,
  subscribing: 0 as number | boolean,
  /** Oldest first. */
  posts: [] as Message[],
  total_posts: 0,
  fetchingMore: false,
  type: 'scroll',
  fetchedAllMessages: false,
  prevScrollHeight: 0,
  uploadingAttachment: false as number | false,
};

type ChatState = typeof initialState;

/**
 * The fields of all the actions together; each handler takes only those that its own action
 * carries.
 */
interface ChatFields extends Message {
  chatRoomId: number;
  subscribed: ChatState['subscribed'];
  chatInfo: ChatRecord;
  message: Message;
  error: unknown;
  status: ChatState['subscribed'];
  members_count: number;
  chat_name: string;
  count: number;
  msg: Message;
  scrollType: string;
  temp_id: Message['post_id'];
  posts: Message[];
  prevScrollHeight: number;
}

/**
 * Serves four kinds of actions. It also ends a running upload, and doesn't check whether a message
 * with the same number is already listed.
 */
const addMessage = (state: ChatState, { msg, scrollType }: ChatFields): ChatState => ({
  ...state,
  posts: [...state.posts, msg],
  loading: false,
  type: scrollType,
  uploadingAttachment: false,
});

/** The room that is open on the legacy chat screen. */
export default tableReducer<ChatState, ChatFields>(initialState, {
  // Starts from the initial state, so that no messages or errors of the previous room remain.
  [LOAD_CHAT_ROOM]: (_, { chatRoomId }) => ({ ...initialState, chatRoomId }),
  // Posts 3, 2 are stored as 2, 3. `toReversed` makes a copy and leaves the array in the action as
  // it was.
  [LOAD_CHAT_INFO]: (state, { subscribed, chatInfo }) => ({
    ...state,
    subscribed,
    settings: chatInfo,
    posts: (chatInfo.posts ?? []).toReversed(),
    roomLoader: false,
    total_posts: chatInfo.total_posts ?? 0,
    fetchingMore: false,
    type: 'scroll',
  }),
  [SHOW_LOADER]: (state) => ({ ...state, loading: true, roomLoader: false }),
  // The message is listed before the server has confirmed it. `errorMsg` serves as the progress
  // text here, until the result replaces it.
  [SENDING_MESSAGE]: (state, { message }) => ({
    ...state,
    posts: [...state.posts, message],
    roomLoader: false,
    errorMsg: 'sending your message...',
    fetchingMore: false,
    type: 'scroll',
  }),
  // Adds nothing to the list, because the message went in when sending began; only its number is
  // recorded.
  [MESSAGE_SENT]: (state, { post_id }) => ({
    ...state,
    loading: false,
    errorMsg: false,
    newMsgId: post_id,
    roomLoader: false,
    fetchingMore: false,
    type: 'scroll',
  }),
  // The unsent message stays in the list.
  [MESSAGE_SENT_ERROR]: (state, { error }) => ({
    ...state,
    loading: false,
    errorMsg: error,
    roomLoader: false,
  }),
  [TOGGLE_CHAT_SUBSCRIBING]: (state) => ({ ...state, subscribing: true }),
  // Anything empty becomes false, the value that stands for no error.
  [TOGGLE_CHAT_SUBSCRIPTION]: (state, { status, error }) => ({
    ...state,
    loading: false,
    errorMsg: error || false,
    roomLoader: false,
    subscribed: status,
    subscribing: false,
  }),
  [UPDATE_MEMBERS_COUNT]: (state, { members_count }) => ({
    ...state,
    settings: { ...state.settings, members_count },
  }),
  [RENAME_CHAT]: (state, { chat_name }) => ({ ...state, settings: { ...state.settings, chat_name } }),
  // Keeps the count while uploading; false means that no upload is running.
  [UPLOADING_ATOM]: (state, { count }) => ({ ...state, uploadingAttachment: count, loading: true }),
  [ATOM_UPLOADED]: addMessage,
  [CREATE_DUMMY_VIDEO_ITEM]: addMessage,
  [ADD_OR_APPEND_MSG]: addMessage,
  [ADD_OR_APPEND_ATOM]: addMessage,
  [STOP_ATOM_LOADING]: (state, { scrollType }) => ({
    ...state,
    loading: false,
    type: scrollType,
    uploadingAttachment: false,
  }),
  [REPLACE_DUMMY_VIDEO_ITEM]: (state, { temp_id, msg }) => {
    // The position is taken before the placeholder is removed. With temp1, 8 and a new 7, the
    // index is 0 and the result is 7, 8. If the placeholder is gone, the index is -1 and the
    // message goes to the end.
    const index = state.posts.findIndex(({ post_id }) => post_id === temp_id);
    const others = state.posts.filter(({ post_id }) => post_id !== temp_id);
    return { ...state, posts: others.toSpliced(index < 0 ? others.length : index, 0, msg), type: 'scroll' };
  },
  // Older messages are about to appear above, so the list must not jump to its end.
  [FETCH_MORE_MESSAGES]: (state) => ({ ...state, fetchingMore: true, type: 'no-scroll' }),
  // With 2, 3 listed, a page of 1, 0 gives 0, 1, 2, 3. The scroll type stays as it was set when
  // fetching began.
  [UNSHIFT_MORE_MESSAGES]: (state, { posts, prevScrollHeight }) => ({
    ...state,
    posts: [...posts.toReversed(), ...state.posts],
    fetchingMore: false,
    prevScrollHeight,
  }),
  // Stays set until another room is opened.
  [SHOWING_ALL_MESSAGES]: (state) => ({ ...state, fetchingMore: false, fetchedAllMessages: true }),
  [SWITCH_SCROLL_TYPE]: (state, { scrollType }) => ({ ...state, type: scrollType }),
});
