import { preloadable } from 'app/_helpers/preloadable';

const load = () => import('./signedIn');

export const App = preloadable(async () => ({ default: (await load()).App }));
export const ClientProvider = preloadable(async () => ({ default: (await load()).ClientProvider }));

/** By far the larger part. It comes after the others, which ask the server for what it shows. */
export const Frame = preloadable(() => import('./Frame'));

/** A member needs them as soon as the settings are here, so they come along with the settings. */
export function preloadSignedInParts() {
  App.preload();
  ClientProvider.preload();
  Frame.preload();
}
