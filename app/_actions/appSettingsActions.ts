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

/** The server's answer, as far as the older screens read it. */
interface SettingsRecord {
  app_settings?: AppSettings | null;
  language_map?: Record<string, string>;
  available_languages?: object[];
  user_combined_code?: string;
  user_language_code?: string;
  user_settings?: UserSettings | null;
}

/** Fills the store with the settings of the app and of who is signed in, before the first older screen shows. */
export const fetchInitialAppSettings = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: 'FETCH_APPSETTINGS_BEGIN' });
  const isAnonymous = !isLoggedIn();
  if (isAnonymous && (isNative() || isDesktopApp())) dispatch({ type: 'LOGIN_NATIVE_INITAL' });
  // In these, members choose their server at sign-in.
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
 * Brings a browser to the redesigned client where the server wants it, unless the member has chosen the classic one;
 * true while the page starts anew.
 */
function checkForForceRedesign({ app_settings }: SettingsRecord) {
  const { domain_name, force_redesign } = app_settings ?? {};
  if (isNative() || typeof domain_name !== 'string') return false;
  const isTestBranch = domain_name.split('.')[0]?.includes('-');
  if (isTestBranch || LOCAL_DEV_MAIN_DOMAIN.endsWith(`//${domain_name}`)) return false;
  const flag = getCookie(FLAG);
  const isCookieLost = flag === 'true' && getBrowserCookie(FLAG) === undefined;
  if (!isCookieLost && (flag !== false || !force_redesign)) return false;
  // A browser that keeps no cookies would start anew for ever.
  if (!supportsSessionStorage() || window.sessionStorage.getItem(HAS_RELOADED)) return false;
  window.sessionStorage.setItem(HAS_RELOADED, 'yes');
  setCookie(FLAG, 'true');
  reload();
  return true;
}
