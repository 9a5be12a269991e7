import { isLoggedIn } from 'app/_helpers/auth';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { useHandleOpenURL } from 'app/_helpers/auth/useHandleOpenUrl';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { isLoginRoute, loginRoutes } from 'app/_helpers/router/loginRoutes';
import {
  LoginContext,
  type LoginContextValue,
  LoginFormVersion,
  type LoginResult,
} from 'app/graphql/hooks/session/LoginContext';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type ReactNode, useEffect, useEffectEvent, useMemo, useState, useTransition } from 'react';
import { Navigate, useLocation, useNavigate } from 'react-router';

const PELNA_ZELAPP_IDS = [2537, 2384, 242];

const versionMap: Record<LoginFormVersion, number[]> = { [LoginFormVersion.pelna]: PELNA_ZELAPP_IDS };

export function LoginContextProvider({ children }: { children: ReactNode }) {
  const { search } = useLocation();
  const { zelapp_id } = useAppSettings();
  const [username, setUsername] = useTypedUsername();
  const savedRedirect = useSavedRedirect();
  const [wait, setWait] = useState(false);
  const [singleSignOn, setSingleSignOn] = useState<LoginResult | null>(null);
  const { enterApp, isEntering } = useEnterApp();

  const signOnReport = useMemo(
    () => ({
      setWait,
      setResponse: setSingleSignOn,
      setError: (error: Error) => setSingleSignOn({ success: false, error }),
    }),
    [],
  );
  useHandleOpenURL(signOnReport);
  useOtherTab(() => enterApp(savedRedirect));

  const value: LoginContextValue = {
    username,
    setUsername,
    formAlternativeVersion:
      Object.values(LoginFormVersion).find((version) =>
        versionMap[version].some((appId) => appId === zelapp_id),
      ) ?? null,
    savedRedirect,
    wait,
    setWait,
    singleSignOn,
    setSingleSignOn,
    signOnReport,
    enterApp,
    isEntering,
  };

  // The token of the link in a password reset email.
  const resetToken = new URLSearchParams(search).get('pw_token');
  return (
    <LoginContext value={value}>
      {resetToken ? (
        <Navigate replace to={`${loginRoutes.newPassword}?token=${encodeURIComponent(resetToken)}`} />
      ) : (
        children
      )}
    </LoginContext>
  );
}

function useTypedUsername() {
  const { search } = useLocation();
  const [username, setUsername] = useState(() => new URLSearchParams(search).get('username') ?? '');
  // Choosing an app reloads the page, so the username is restored from storage, once.
  const [keptUsername, setKeptUsername] = useLocalStorage(LocalStorageKey.tempUsername, '');
  const takeKeptUsername = useEffectEvent(() => {
    if (!keptUsername || keptUsername === username) return;
    setUsername(keptUsername);
    setKeptUsername('');
  });
  useEffect(() => takeKeptUsername(), []);
  return [username, setUsername] as const;
}

function useSavedRedirect() {
  const { pathname, search, hash } = useLocation();
  const [savedRedirect, setSavedRedirect] = useState('/');
  useEffect(() => {
    if (isLoginRoute(pathname)) return;
    setSavedRedirect(pathname === '/' || pathname === '/logout' ? '/' : `${pathname}${search}${hash}`);
  }, [pathname, search, hash]);
  return savedRedirect;
}

/** Signs in as a transition: the sign-in page stays until the app has loaded and the URL has changed. */
function useEnterApp() {
  const { setLoggedIn } = useRootContext();
  const navigate = useNavigate();
  const [isEntering, startEntering] = useTransition();
  const enterApp = (path: string) =>
    startEntering(() => {
      setLoggedIn(true);
      // Replaces the history entry, since Back would lead to the sign-in page, which signed-in members can't see.
      void navigate(path, { replace: true });
    });
  return { enterApp, isEntering };
}

/** Calls back when a session exists that was started in another tab. */
function useOtherTab(onSession: () => void) {
  const look = useEffectEvent(() => {
    if (isLoggedIn()) onSession();
  });
  useEffect(() => {
    // The session may have been stored while this page was loading.
    look();
    const listen = ({ key }: StorageEvent) => {
      if (key === 'session_key' || key === 'shared_key') look();
    };
    window.addEventListener('storage', listen);
    return () => window.removeEventListener('storage', listen);
  }, []);
}
