/*
 * Requests the platform accounts through the legacy store, then shows the lazily loaded dashboard.
 */
import { getPlatformAccounts } from 'app/_actions/platformActions';
import { preloadable } from 'app/_helpers/preloadable';
import { Visit } from './Visit';
import { type LegacyStore, withLegacyStore } from './withLegacyStore';

const LazyPlatformDashboard = preloadable(() => import('app/_components/Platform/Views/PlatformDashboard'));

/**
 * Visit doesn't wait for the dispatch to finish, so the view can render before the accounts have
 * arrived.
 */
export function PlatformDashboard({ store }: { store: LegacyStore }) {
  return (
    <Visit id="" setUp={() => void store.dispatch(getPlatformAccounts())}>
      <LazyPlatformDashboard />
    </Visit>
  );
}

export default withLegacyStore(PlatformDashboard);
