import type { MiniAppRecord, PlatformAccount } from 'app/_components/Platform/Utils/miniApps';
import { errorMsg } from 'app/_helpers/errorMsg';
import { checkedRequest } from 'app/_helpers/request';
import type { Thunk } from 'app/_reducers/reducers';

/** Loads the tenant's cloud accounts. */
export const getPlatformAccounts =
  (limit = 200, offset = 0): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'FETCH_PLATFORM_ACCOUNTS' });
    try {
      const address = `/accounts/1/platform.json?limit=${limit}&offset=${offset}`;
      const answer = await checkedRequest<{ accounts?: PlatformAccount[] }>(address);
      if (!answer?.accounts) dispatch({ type: 'FETCH_PLATFORM_ERROR', error: null });
      else dispatch({ type: 'RECEIVED_PLATFORM_ACCOUNTS', accounts: answer.accounts, limit, offset });
    } catch (error) {
      // An empty list of accounts shows the error in its place.
      if (getState().platform.accounts.length > 0) errorMsg(error);
      dispatch({ type: 'FETCH_PLATFORM_ERROR', error });
    }
  };

/** Loads the mini apps of an account. Responses to earlier requests and for other accounts are ignored. */
export const getPlatformApps =
  (account: number | string, limit = 200, offset = 0): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const accountId = String(account);
    dispatch({ type: 'FETCH_PLATFORM_APPS', accountId });
    const { appsRequest } = getState().platform;
    const isStale = () => getState().platform.appsRequest !== appsRequest;
    try {
      const address = `/apps/${accountId}/platform.json?limit=${limit}&offset=${offset}`;
      const answer = await checkedRequest<{ apps?: MiniAppRecord[] }>(address);
      if (isStale()) return;
      if (!answer?.apps) dispatch({ type: 'FETCH_PLATFORM_ERROR', error: null });
      else dispatch({ type: 'RECEIVED_PLATFORM_APPS', accountId, apps: answer.apps, limit, offset });
    } catch (error) {
      if (isStale()) return;
      errorMsg(error);
      dispatch({ type: 'FETCH_PLATFORM_ERROR', error });
    }
  };

/** Reloads the account's apps after a change, unless another account is on screen by now. */
export const refreshPlatformApps =
  (account: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().platform.appsAccountId === account) await dispatch(getPlatformApps(account));
  };
