import { getMainDomain } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import { withoutNulls } from 'app/_helpers/withoutNulls';
import { getDefaultSettings } from './defaultSettings';
import type { SettingsResponse } from './loadedSettings';

/** Not every server has every text. What is missing is English; it would show as its bare phrase id. */
async function fetchSettings(): Promise<SettingsResponse> {
  const mainDomain = getMainDomain();
  const [answer, english] = await Promise.all([
    mainDomain
      ? getRestClient().get<SettingsResponse>(`${mainDomain}/app_settings.json`)
      : getDefaultSettings().data,
    import('__generated__/phrases').then(
      (module) => module.english,
      () => undefined,
    ),
  ]);
  // The page of a proxy, or the excuse of a busy server, says nothing about the session.
  if (typeof answer !== 'object' || 'errors' in answer) throw new Error('These are no settings.');
  return { ...answer, language_map: { ...english, ...withoutNulls(answer.language_map) } };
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
