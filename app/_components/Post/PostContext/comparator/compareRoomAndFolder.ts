import type { Comparison } from './checkIfPostIsEdited';

/** A private post has neither; what the state holds then was chosen before it became one. */
export function hasRoomOrFolderChanged({ state: { roomId, folderId }, saved }: Comparison) {
  if (saved.isPrivate) return false;
  return Boolean((roomId && roomId !== saved.room?.id) || (folderId && folderId !== saved.folder?.id));
}
