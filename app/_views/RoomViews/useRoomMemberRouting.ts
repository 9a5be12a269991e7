import { useRouteParams } from 'app/navigation/routeParams';

/** Whose profile the address asks for. */
export function useRoomMemberRouting() {
  const { userId = '' } = useRouteParams();
  return { isValidMemberId: userId !== '', userId };
}
