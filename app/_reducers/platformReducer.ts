/*
 * Holds the platform accounts and the apps of one account at a time. Fetching apps records the
 * account and counts the request before the response comes in. Accounts and apps have their own
 * loading flags, so one can load while the other is shown.
 */
import type { MiniAppRecord, PlatformAccount } from 'app/_components/Platform/Utils/miniApps';
import type { LegacyAction } from './actions';

export interface PlatformState {
  loading: boolean;
  appsLoading: boolean;
  error: unknown;
  /** The apps of the account `appsAccountId`. */
  apps: MiniAppRecord[];
  appsAccountId: string | null;
  /** Incremented with each request for apps, so that only the latest response is shown. */
  appsRequest: number;
  accounts: PlatformAccount[];
}

interface Page {
  limit: number;
  offset: number;
}

export type PlatformAction =
  | { type: 'FETCH_PLATFORM_ACCOUNTS' }
  | ({ type: 'RECEIVED_PLATFORM_ACCOUNTS'; accounts: PlatformAccount[] } & Page)
  | { type: 'FETCH_PLATFORM_APPS'; accountId: string }
  | ({ type: 'RECEIVED_PLATFORM_APPS'; accountId: string; apps: MiniAppRecord[] } & Page)
  | { type: 'FETCH_PLATFORM_ERROR'; error: unknown };

const initialState: PlatformState = {
  loading: true,
  appsLoading: false,
  error: {},
  apps: [],
  appsAccountId: null,
  appsRequest: 0,
  accounts: [],
};

export function platformReducer(state = initialState, action: LegacyAction): PlatformState {
  switch (action.type) {
    case 'FETCH_PLATFORM_ACCOUNTS':
      // Clears the error of an earlier attempt, but keeps the accounts that have loaded.
      return { ...state, loading: true, error: null };
    case 'RECEIVED_PLATFORM_ACCOUNTS':
      return { ...state, loading: false, accounts: action.accounts };
    // Fetching the same account again keeps its apps on hand during the request; another account
    // starts with an empty list. The counter goes up in both cases.
    case 'FETCH_PLATFORM_APPS': {
      const { accountId } = action;
      // The apps of another account must not show under this account's name.
      const apps = accountId === state.appsAccountId ? state.apps : [];
      return {
        ...state,
        appsLoading: true,
        appsAccountId: accountId,
        appsRequest: state.appsRequest + 1,
        apps,
      };
    }
    // Stores the apps without comparing `accountId` or `appsRequest`, so an outdated response has
    // to be held back before it is dispatched.
    case 'RECEIVED_PLATFORM_APPS':
      return { ...state, appsLoading: false, loading: false, apps: action.apps };
    // One action reports the failure of either request, so both flags are turned off. Accounts and
    // apps that have loaded stay.
    case 'FETCH_PLATFORM_ERROR':
      return { ...state, appsLoading: false, loading: false, error: action.error };
    default:
      return state;
  }
}
