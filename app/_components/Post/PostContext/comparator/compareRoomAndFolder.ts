import type { Comparison } from './checkIfPostIsEdited';

/** A private post has neither. The state may still contain a room that was selected before. */
export function hasRoomOrFolderChanged({ state: { roomId, folderId }, saved }: Comparison) {
  if (saved.isPrivate) return false;
  return Boolean((roomId && roomId !== saved.room?.id) || (folderId && folderId !== saved.folder?.id));
}
