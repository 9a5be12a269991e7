export {
  useAddMembersToRoom,
  useCreateChatRoom,
  useDeleteRoom,
  useEditRoomName,
  useLeaveRoom,
  useRemoveMemberFromRoom,
  useSetHideRoomPostsFromHomefeed,
  useSetShowRoomPostsInHomefeed,
  useSubscribeToRoom,
  useUnsubscribeFromRoom,
} from './mutations';
export * from './query';
