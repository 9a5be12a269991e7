import { zelto } from './zelto';

/** By room id; "pp_count" holds private posts, "0" the home feed. */
export type UnreadCounts = Record<string, number>;

/** One room id, or several separated by commas. */
type RoomIds = number | string;

interface HomeFeed {
  roomsInHomeFeed?: RoomIds;
  privatePostRooms?: RoomIds;
}

export interface CountUpdates extends HomeFeed {
  unreadCounts: UnreadCounts;
}

const getArray = (ids: RoomIds = '') => String(ids).split(',');

function getRoomsInHomeFeedArray({ roomsInHomeFeed, privatePostRooms }: HomeFeed) {
  const privateRooms = getArray(privatePostRooms);
  return getArray(roomsInHomeFeed).filter((id) => !privateRooms.includes(id));
}

/** Merges new counts into the known ones and sums up the home feed. */
function update({ unreadCounts: current }: { unreadCounts: UnreadCounts }, updates: CountUpdates) {
  const incoming = updates.unreadCounts;
  if (Object.keys(current).length === 0) return { ...incoming };
  const homeRooms = getRoomsInHomeFeedArray(updates);
  const isInHomeFeed = (key: string) => key === 'pp_count' || homeRooms.includes(key);

  const [first] = Object.keys(incoming);
  if (first !== undefined && isInHomeFeed(first) && Number(incoming[first]) > Number(current[first])) {
    showNotice(Number(first));
  }
  const merged = { ...current, ...incoming };
  const ofHomeFeed = Object.entries(merged).filter(([key]) => isInHomeFeed(key));
  return { ...merged, 0: ofHomeFeed.reduce((total, [, count]) => total + count, 0) };
}

/** Shows a notice of new posts in the legacy post list, if it is open for that room. */
function showNotice(roomId: number) {
  const { postListView, appRouter } = zelto();
  const shown = Number(appRouter?.currentLoop);
  if (postListView?.onAllFolders && (shown === 0 || shown === roomId)) postListView.showUpdateNotice(1);
}

export default { update, getRoomsInHomeFeedArray, getArray };
