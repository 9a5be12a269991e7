import type { SignOnReport } from 'app/_helpers/auth/useHandleOpenUrl';
import type { SessionResult } from 'app/graphql/hooks/session/useSessionCall';
import { createContext, useContext } from 'react';

/** Apps that have a different sign-in form. */
export enum LoginFormVersion {
  pelna = 'pelna',
}

/** `redirect` is the path that the server wants to open next. */
export type LoginResult = SessionResult<{ redirect?: string }>;

/** The state that all sign-in forms share. */
export interface LoginContextValue {
  /** The typed username, which is kept when the member switches forms. */
  username: string;
  setUsername: (username: string) => void;
  formAlternativeVersion: LoginFormVersion | null;
  /** The page that was opened before sign-in. */
  savedRedirect: string;
  /** Whether a single sign-on outside the app is in progress. */
  wait: boolean;
  setWait: (wait: boolean) => void;
  /** The result of the last single sign-on, kept until the next one starts, since another form may be open by then. */
  singleSignOn: LoginResult | null;
  setSingleSignOn: (result: LoginResult | null) => void;
  signOnReport: SignOnReport;
  /** Opens the application. The session keys must be stored. */
  enterApp: (path: string) => void;
  /** Whether the application is loading. */
  isEntering: boolean;
}

export const LoginContext = createContext<LoginContextValue | null>(null);

export function useLoginContext() {
  const value = useContext(LoginContext);
  if (!value) throw new Error('useLoginContext needs the LoginContextProvider');
  return value;
}
