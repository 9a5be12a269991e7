import { useRouteParams } from 'app/navigation/routeParams';

/** Reads from the URL whose profile to show. */
export function useRoomMemberRouting() {
  const { userId = '' } = useRouteParams();
  return { isValidMemberId: userId !== '', userId };
}
