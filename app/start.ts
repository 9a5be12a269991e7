import './_fonts/assistant.css';
import { forgetHeaders, getCookie, syncCookiesToLocalStorage } from './_helpers/auth/storage';
import { zelto } from './_helpers/zelto';
import { prefetchSettings } from './graphql/hooks/settings/fetchSettings';
import { checkAndFixZel2Storage } from './native/checkAndFixZel2Storage';
import { isNative } from './native/isNative';

/* The page's entry point. It is small, so that the settings are requested while the app itself is still loading. */

function publishGlobals() {
  // Used by the page that ends a single sign-on, and by external scripts.
  zelto().getCookie = getCookie;
  // Tenants' external scripts still call these two.
  Object.assign(window, { d___: () => undefined, p: () => undefined });
}

/** Cleans up the device's storage, which the first requests read. */
function prepareStorage() {
  forgetHeaders();
  syncCookiesToLocalStorage();
  checkAndFixZel2Storage();
}

/** Before this event, the phone app doesn't know its tenant. */
const shellIsReady = () =>
  new Promise((ready) => document.addEventListener('deviceready', ready, { once: true }));

async function start() {
  const app = import('./index');
  if (isNative()) await shellIsReady();
  let failure: unknown;
  try {
    publishGlobals();
    prepareStorage();
    prefetchSettings();
  } catch (error) {
    failure = error;
  }
  const { showApp } = await app;
  showApp(failure);
}

void start();
