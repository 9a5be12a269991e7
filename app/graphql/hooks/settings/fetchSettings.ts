import { getMainDomain } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import { getDefaultSettings } from './defaultSettings';
import type { SettingsResponse } from './loadedSettings';

async function fetchSettings(): Promise<SettingsResponse> {
  const mainDomain = getMainDomain();
  return mainDomain
    ? await getRestClient().get<SettingsResponse>(`${mainDomain}/app_settings.json`)
    : getDefaultSettings().data;
}

let firstAnswer: Promise<SettingsResponse> | undefined;

/** Sends the first request before anything is drawn, since everything waits for its answer. */
export function askForSettings() {
  firstAnswer = fetchSettings();
  // Whoever takes the answer hears of a failure.
  firstAnswer.catch(() => undefined);
}

/** The tenant's settings as the server has them now. */
export function takeSettings() {
  const answer = firstAnswer ?? fetchSettings();
  firstAnswer = undefined;
  return answer;
}
