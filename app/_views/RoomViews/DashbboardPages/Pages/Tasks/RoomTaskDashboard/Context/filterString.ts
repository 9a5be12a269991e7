/*
 * Turns the task filters into a query string, leaving out those that are not set.
 */
import { type RoomTaskDashboardState, RoomTaskToggleType } from './types';

/** Returns the filters as the query string that the server expects. */
export function filterStringOf(
  { taskToggleType, status, priority, folder, sort, searchValue }: RoomTaskDashboardState,
  userId: number | undefined,
) {
  // Spreading false adds no key. With the toggle on all, priority 'high' and the other filters
  // unset, the result is priority=high.
  return new URLSearchParams({
    ...(taskToggleType === RoomTaskToggleType.mine && { assigned_to: String(userId) }),
    ...(status !== 'all' && { done: status }),
    ...(priority !== 'all' && { priority }),
    ...(folder !== 'all' && { folder_id_i: folder }),
    ...(sort && { adv_custom_sort: sort }),
    ...(searchValue && { q: searchValue }),
  }).toString();
}
