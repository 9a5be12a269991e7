import { setUpFormBuilder } from 'app/_actions/formBuilderActions';
import { preloadable } from 'app/_helpers/preloadable';
import { useSetUp } from './useSetUp';
import { type LegacyStore, withLegacyStore } from './withLegacyStore';

const LazyFormBuilder = preloadable(() => import('app/_components/FormBuilder/Views'));

export function FormBuilder({ store }: { store: LegacyStore }) {
  const isSetUp = useSetUp('', () => void store.dispatch(setUpFormBuilder()));
  return isSetUp && <LazyFormBuilder />;
}

export default withLegacyStore(FormBuilder);
