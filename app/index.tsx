/*
 * Mounts the React tree into the page's `app` element after a few preparations. An error thrown by
 * these steps ends in `GlobalError`. One thrown while components render goes to `ErrorBoundary`
 * instead, since `root.render` only schedules that work and the `catch` is over by then.
 */
import { createRoot, type Root as ReactRoot } from 'react-dom/client';
import { ErrorBoundary } from './_components/elements/Error/ErrorBoundary';
import { GlobalError } from './_components/elements/Error/GlobalError';
import { isLoggedIn } from './_helpers/auth';
import { retryImages } from './_helpers/retryImages';
import { lockTab } from './_helpers/tab';
import Root from './Root';
import { preloadSignedInParts } from './Root/signedInParts';

const TaluvrenApp = {
  init: (root: ReactRoot) =>
    root.render(
      <ErrorBoundary showReloadButton>
        <Root />
      </ErrorBoundary>,
    ),
};

/** Renders the app, or an error if starting it has failed. */
export function showApp(failure?: unknown) {
  const element = document.getElementById('app');
  if (!element) return;
  const root = createRoot(element);
  try {
    // Takes an earlier failure down the same path as one below, and skips the preparations.
    if (failure) throw failure;
    retryImages();
    lockTab();
    if (isLoggedIn()) preloadSignedInParts();
    TaluvrenApp.init(root);
  } catch (error) {
    root.render(<GlobalError showIcon showReloadButton stack={String(error)} />);
  }
}
