/*
 * Sets up the form builder's part of the legacy store before showing its lazily loaded view.
 */
import { setUpFormBuilder } from 'app/_actions/formBuilderActions';
import { preloadable } from 'app/_helpers/preloadable';
import { Visit } from './Visit';
import { type LegacyStore, withLegacyStore } from './withLegacyStore';

const LazyFormBuilder = preloadable(() => import('app/_components/FormBuilder/Views'));

/**
 * The id is constant, so Visit runs the setup once for each mount.
 */
export function FormBuilder({ store }: { store: LegacyStore }) {
  return (
    <Visit id="" setUp={() => void store.dispatch(setUpFormBuilder())}>
      <LazyFormBuilder />
    </Visit>
  );
}

export default withLegacyStore(FormBuilder);
