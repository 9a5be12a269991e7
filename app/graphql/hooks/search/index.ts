export { useCachedLazySearch } from './query/useCachedLazySearch';
export { useLazySearch } from './query/useLazySearch';
export { useLazySearchForMemberByEmail } from './query/useLazySearchForMemberByEmail';
export { useSearch } from './query/useSearch';
export { useSearchForEvents } from './query/useSearchForEvents';
export {
  getSearchAltPostIdEntity,
  getSearchDataEntity,
  getSearchHashtagEntity,
  getSearchRoomEntity,
  getSearchUserEntity,
  getSearchUserGroupEntity,
  getSearchUserOrUserGroupEntity,
  mergeUsersAndGroups,
  readUsersAndGroups,
  toUsersAndGroups,
} from './utils';
