/** Where a post stands; what it doesn't have is left out. */
export function getPlaceLabel(roomName?: string | null, folderName?: string | null) {
  return [roomName, folderName].filter(Boolean).join(' >> ');
}
