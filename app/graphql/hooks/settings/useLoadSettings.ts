/*
 * Keeps the loading state of the tenant's settings and publishes the raw ones on the `zelto()`
 * object for code outside React. A load takes a number, fetches with retries, and writes its
 * result only if no later load has started meanwhile. A change of session marks the data as
 * unauthenticated but keeps it, so that the interface still has settings to show.
 */
import { getSentKey, leaveEndedSession } from 'app/_helpers/auth';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { keepKeysOutOfLocalStorage } from 'app/_helpers/auth/storage';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { zelto } from 'app/_helpers/zelto';
import { useCallback, useEffect, useRef, useState } from 'react';
import { takeSettings } from './fetchSettings';
import { isAuthenticatedResponse, type LoadedSettings, toLoadedSettings } from './loadedSettings';

const LOAD_ERROR = new Error('Loading of app settings has failed.');

interface LoadState {
  loading: boolean;
  error: Error | null;
  data: LoadedSettings | null;
}

/**
 * Loads the tenant's settings when the component mounts and on request, with retries. Of overlapping loads, the one
 * that started last wins.
 */
export function useLoadSettings() {
  const [state, setState] = useState<LoadState>({ loading: true, error: null, data: null });
  // A ref rather than state, since running loads must see the newest number at once and a change
  // needs no render.
  const latestLoad = useRef(0);

  const refetch = useCallback(async () => {
    latestLoad.current += 1;
    const load = latestLoad.current;
    // Keeps the old data during the load.
    setState((current) => ({ ...current, loading: true, error: null }));
    const attempt = async () => {
      // A superseded load returns normally instead of throwing, which gives no reason for another
      // retry.
      if (load !== latestLoad.current) return;
      // Read before the request, because a new member may sign in while it is under way. The
      // session that ends below is then the one that the request was sent with.
      const sentKey = getSentKey();
      const response = await takeSettings();
      // Checked again after the wait: if load 1 answers after load 2 has started, it must touch
      // neither the session nor the global settings.
      if (load !== latestLoad.current) return;
      if (sentKey && !isAuthenticatedResponse(response)) leaveEndedSession(sentKey);
      zelto().appSettings = response.app_settings;
      keepKeysOutOfLocalStorage();
      // Null settings set the error together with the converted data, and the attempt doesn't
      // throw.
      const error = response.app_settings === null ? LOAD_ERROR : null;
      setState({ loading: false, error, data: toLoadedSettings(response) });
    };
    // Failures are shown while retrying goes on. The next successful attempt replaces this error.
    await retryUntilSuccess(attempt, () => {
      if (load === latestLoad.current)
        setState((current) => ({ ...current, loading: false, error: LOAD_ERROR }));
    });
  }, []);

  useEffect(() => {
    void refetch();
  }, [refetch]);

  // Drops one member's settings before the next one signs in. The app shell then loads them again.
  useEffect(
    () =>
      onSessionChange(() =>
        setState((current) => ({
          ...current,
          data: current.data && { ...current.data, isAuthenticatedVersion: false },
        })),
      ),
    [],
  );

  return { ...state, refetch };
}
