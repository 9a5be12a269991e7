import './_fonts';
import { createRoot, type Root as ReactRoot } from 'react-dom/client';
import { ErrorBoundary } from './_components/elements/Error/ErrorBoundary';
import { GlobalError } from './_components/elements/Error/GlobalError';
import { getCookie, isLoggedIn, syncCookiesToLocalStorage } from './_helpers/auth';
import { forgetHeaders } from './_helpers/auth/storage';
import { fetchLostPictures } from './_helpers/lostPictures';
import { zelto } from './_helpers/zelto';
import { askForSettings } from './graphql/hooks/settings/fetchSettings';
import { checkAndFixZel2Storage } from './native/checkAndFixZel2Storage';
import { isNative } from './native/isNative';
import Root from './Root';
import { preloadSignedInParts } from './Root/signedInParts';

/** Brings what is stored on the device in order, since the first requests already need it. */
function prepareStorage() {
  forgetHeaders();
  syncCookiesToLocalStorage();
  checkAndFixZel2Storage();
}

function publishGlobals() {
  // The page that ends a single sign-on reads the keys through this, and so do outside scripts.
  zelto().getCookie = getCookie;
  // Outside scripts of tenants still call these two.
  Object.assign(window, { d___: () => undefined, p: () => undefined });
}

const TaluvrenApp = {
  init: (root: ReactRoot) =>
    root.render(
      <ErrorBoundary showReloadButton>
        <Root />
      </ErrorBoundary>,
    ),
};

function ready() {
  const element = document.getElementById('app');
  if (!element) return;
  const root = createRoot(element);
  try {
    publishGlobals();
    prepareStorage();
    askForSettings();
    fetchLostPictures();
    if (isLoggedIn()) preloadSignedInParts();
    TaluvrenApp.init(root);
  } catch (error) {
    root.render(<GlobalError showIcon showReloadButton stack={String(error)} />);
  }
}

if (isNative()) document.addEventListener('deviceready', ready);
else if (document.readyState !== 'loading') ready();
else document.addEventListener('DOMContentLoaded', ready);
