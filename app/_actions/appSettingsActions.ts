import { getCookie, isLoggedIn, reload, setCookie, supportsSessionStorage } from 'app/_helpers/auth';
import { isDesktopApp, isGenericNativeApp, LOCAL_DEV_MAIN_DOMAIN } from 'app/_helpers/auth/mainDomain';
import { getBrowserCookie } from 'app/_helpers/auth/storage';
import { checkedRequest } from 'app/_helpers/request';
import { zelto } from 'app/_helpers/zelto';
import type { LegacyAction } from 'app/_reducers/actions';
import type { Thunk } from 'app/_reducers/reducers';
import type { UserSettings } from 'app/_reducers/userSettingsReducer';
import { getDefaultSettings } from 'app/graphql/hooks/settings/defaultSettings';
import { isNative } from 'app/native/isNative';
import type { AppSettings } from 'app/types/appSettings';
import { updateUserSettings } from './userSettingsActions';

/** The part of the settings response that the legacy screens read. */
interface SettingsRecord {
  app_settings?: AppSettings | null;
  language_map?: Record<string, string>;
  available_languages?: object[];
  user_combined_code?: string;
  user_language_code?: string;
  user_settings?: UserSettings | null;
}

/** Loads the app's settings and the signed-in member into the store before the first legacy screen renders. */
export const fetchInitialAppSettings = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: 'FETCH_APPSETTINGS_BEGIN' });
  const isAnonymous = !isLoggedIn();
  if (isAnonymous && (isNative() || isDesktopApp())) dispatch({ type: 'LOGIN_NATIVE_INITAL' });
  // In these apps, members choose their server when they sign in.
  const hasNoServer = isAnonymous && (isGenericNativeApp() || isDesktopApp());
  try {
    const settings: SettingsRecord = hasNoServer
      ? getDefaultSettings().data
      : ((await checkedRequest('/app_settings.json')) ?? {});
    if (checkForForceRedesign(settings)) return;
    dispatch(updateUserSettings(settings));
    dispatch(fetchAppSettingsSuccess(settings));
  } catch (error) {
    dispatch({ type: 'FETCH_APPSETTINGS_ERROR', error });
  }
};

function fetchAppSettingsSuccess({
  app_settings,
  user_settings: _,
  ...others
}: SettingsRecord): LegacyAction {
  if (!app_settings) throw new Error('The server sent no settings.');
  zelto().appSettings = app_settings;
  return { type: 'FETCH_APPSETTINGS_SUCCESS', appSettings: app_settings, ...others };
}

const FLAG = 'redesign_active';
const HAS_RELOADED = 'redesign_reloaded';

/**
 * Redirects a browser to the redesigned client if the server requires it and the member hasn't chosen the classic
 * one. Returns true while the page reloads.
 */
function checkForForceRedesign({ app_settings }: SettingsRecord) {
  const { domain_name, force_redesign } = app_settings ?? {};
  if (isNative() || typeof domain_name !== 'string') return false;
  const isTestBranch = domain_name.split('.')[0]?.includes('-');
  if (isTestBranch || LOCAL_DEV_MAIN_DOMAIN.endsWith(`//${domain_name}`)) return false;
  const flag = getCookie(FLAG);
  const isCookieLost = flag === 'true' && getBrowserCookie(FLAG) === undefined;
  if (!isCookieLost && (flag !== false || !force_redesign)) return false;
  // In a browser without session storage, the page would reload endlessly.
  if (!supportsSessionStorage() || window.sessionStorage.getItem(HAS_RELOADED)) return false;
  window.sessionStorage.setItem(HAS_RELOADED, 'yes');
  setCookie(FLAG, 'true');
  reload();
  return true;
}
