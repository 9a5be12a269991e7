import { getPlatformAccounts } from 'app/_actions/platformActions';
import { preloadable } from 'app/_helpers/preloadable';
import { useSetUp } from './useSetUp';
import { type LegacyStore, withLegacyStore } from './withLegacyStore';

const LazyPlatformDashboard = preloadable(() => import('app/_components/Platform/Views/PlatformDashboard'));

export function PlatformDashboard({ store }: { store: LegacyStore }) {
  const isSetUp = useSetUp('', () => void store.dispatch(getPlatformAccounts()));
  return isSetUp && <LazyPlatformDashboard />;
}

export default withLegacyStore(PlatformDashboard);
