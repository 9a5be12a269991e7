import { preloadable } from 'app/_helpers/preloadable';

const load = () => import('./signedIn');

export const App = preloadable(async () => ({ default: (await load()).App }));
export const ClientProvider = preloadable(async () => ({ default: (await load()).ClientProvider }));

/** By far the largest part. It loads after the others, which fetch the data that it shows. */
export const AppShell = preloadable(() => import('./AppShell'));

/** Needed as soon as the settings have loaded, so both load together. */
export function preloadSignedInParts() {
  App.preload();
  ClientProvider.preload();
  AppShell.preload();
}
