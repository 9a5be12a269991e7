import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';

/** Reads the room's dashboard page from the URL. An empty value means that none is shown. */
export function useRoomDashboardRouting() {
  const { page = 'details' } = useLocationSearchParams().search;
  return { isValidPage: page !== '', page };
}
