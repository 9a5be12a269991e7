import type { Comparison } from './checkIfPostIsEdited';

export function hasRoomOrFolderChanged({ state: { roomId, folderId }, saved }: Comparison) {
  return Boolean((roomId && roomId !== saved.room?.id) || (folderId && folderId !== saved.folder?.id));
}
