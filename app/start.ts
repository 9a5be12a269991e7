import './_fonts/assistant.css';
import { forgetHeaders, getCookie, syncCookiesToLocalStorage } from './_helpers/auth/storage';
import { zelto } from './_helpers/zelto';
import { askForSettings } from './graphql/hooks/settings/fetchSettings';
import { checkAndFixZel2Storage } from './native/checkAndFixZel2Storage';
import { isNative } from './native/isNative';

/*
 * The first code of the page, and little of it: everything waits for the settings, so they are asked for while the app
 * itself is still on its way.
 */

function publishGlobals() {
  // The page that ends a single sign-on reads the keys through this, and so do outside scripts.
  zelto().getCookie = getCookie;
  // Outside scripts of tenants still call these two.
  Object.assign(window, { d___: () => undefined, p: () => undefined });
}

/** Brings what is stored on the device in order, since the first requests already need it. */
function prepareStorage() {
  forgetHeaders();
  syncCookiesToLocalStorage();
  checkAndFixZel2Storage();
}

/** Only then the phone's shell knows which organisation it belongs to. */
const shellIsReady = () =>
  new Promise((ready) => document.addEventListener('deviceready', ready, { once: true }));

async function start() {
  const app = import('./index');
  if (isNative()) await shellIsReady();
  let failure: unknown;
  try {
    publishGlobals();
    prepareStorage();
    askForSettings();
  } catch (error) {
    failure = error;
  }
  const { showApp } = await app;
  showApp(failure);
}

void start();
