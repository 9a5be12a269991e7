import { getMainDomain } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import { withoutNulls } from 'app/_helpers/withoutNulls';
import { getDefaultSettings } from './defaultSettings';
import type { SettingsResponse } from './loadedSettings';

/**
 * Fetches the tenant's settings. Servers may lack some texts. The English ones are added, since the phrase id would
 * be shown otherwise.
 */
async function fetchSettings(): Promise<SettingsResponse> {
  const mainDomain = getMainDomain();
  const [loaded, english] = await Promise.all([
    mainDomain
      ? getRestClient().get<SettingsResponse>(`${mainDomain}/app_settings.json`)
      : getDefaultSettings().data,
    import('__generated__/phrases').then(
      (module) => module.english,
      () => undefined,
    ),
  ]);
  // A proxy's error page, or the error of a busy server, says nothing about the session.
  if (typeof loaded !== 'object' || 'errors' in loaded)
    throw new Error('The response of app_settings.json contains no settings');
  return { ...loaded, language_map: { ...english, ...withoutNulls(loaded.language_map) } };
}

let firstResponse: Promise<SettingsResponse> | undefined;

/** Sends the first request before anything renders, since everything needs its response. */
export function prefetchSettings() {
  firstResponse = fetchSettings();
  // The caller of `takeSettings` handles the error.
  firstResponse.catch(() => undefined);
}

/** The tenant's current settings. The first call returns the prefetched response. */
export function takeSettings() {
  const loaded = firstResponse ?? fetchSettings();
  firstResponse = undefined;
  return loaded;
}
