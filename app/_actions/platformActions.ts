import { errorMsg } from 'app/_helpers/errorMsg';
import { checkedRequest } from 'app/_helpers/request';
import type { MiniAppRecord, PlatformAccount } from 'app/_reducers/platformReducer';
import type { Thunk } from 'app/_reducers/reducers';

/** Loads the organisation's cloud accounts. */
export const getPlatformAccounts =
  (limit = 200, offset = 0): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: 'FETCH_PLATFORM_ACCOUNTS' });
    try {
      const address = `/accounts/1/platform.json?limit=${limit}&offset=${offset}`;
      const answer = await checkedRequest<{ accounts?: PlatformAccount[] }>(address);
      if (!answer?.accounts) dispatch({ type: 'FETCH_PLATFORM_ERROR', error: null });
      else dispatch({ type: 'RECEIVED_PLATFORM_ACCOUNTS', accounts: answer.accounts, limit, offset });
    } catch (error) {
      errorMsg(error);
      dispatch({ type: 'FETCH_PLATFORM_ERROR', error });
    }
  };

/** Loads the mini apps of an account. What is answered after another account was chosen counts for nothing. */
export const getPlatformApps =
  (account: number | string, limit = 200, offset = 0): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const accountId = String(account);
    const isLate = () => getState().platform.appsAccountId !== accountId;
    dispatch({ type: 'FETCH_PLATFORM_APPS', accountId });
    try {
      const address = `/apps/${accountId}/platform.json?limit=${limit}&offset=${offset}`;
      const answer = await checkedRequest<{ apps?: MiniAppRecord[] }>(address);
      if (isLate()) return;
      if (!answer?.apps) dispatch({ type: 'FETCH_PLATFORM_ERROR', error: null });
      else dispatch({ type: 'RECEIVED_PLATFORM_APPS', accountId, apps: answer.apps, limit, offset });
    } catch (error) {
      if (isLate()) return;
      errorMsg(error);
      dispatch({ type: 'FETCH_PLATFORM_ERROR', error });
    }
  };
