import { preloadable } from 'app/_helpers/preloadable';

const load = () => import('./signedIn');

export const App = preloadable(async () => ({ default: (await load()).App }));
export const ClientProvider = preloadable(async () => ({ default: (await load()).ClientProvider }));

/** A member needs them as soon as the settings are here, so they come along with the settings. */
export function preloadSignedInParts() {
  App.preload();
  ClientProvider.preload();
}
