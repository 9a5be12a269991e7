import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';

/** Which page of the room the address asks for; one without a name asks for none. */
export function useRoomDashboardRouting() {
  const { page = 'details' } = useLocationSearchParams().search;
  return { isValidPage: page !== '', page };
}
