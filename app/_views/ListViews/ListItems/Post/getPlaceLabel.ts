/** Joins the names of a post's room and folder. Leaves out missing ones. */
export function getPlaceLabel(roomName?: string | null, folderName?: string | null) {
  return [roomName, folderName].filter(Boolean).join(' >> ');
}
