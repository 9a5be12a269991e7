import type { SignOnReport } from 'app/_helpers/auth/useHandleOpenUrl';
import type { SessionResult } from 'app/graphql/hooks/session/useSessionCall';
import { createContext, useContext } from 'react';

/** Apps whose members see another form than the usual one. */
export enum LoginFormVersion {
  pelna = 'pelna',
}

/** `redirect` is the path that the server wants opened next. */
export type LoginResult = SessionResult<{ redirect?: string }>;

/** What the forms of the sign-in page share. */
export interface LoginContextValue {
  /** As typed so far; it goes along from form to form. */
  username: string;
  setUsername: (username: string) => void;
  formAlternativeVersion: LoginFormVersion | null;
  /** The page that was opened before anybody was signed in. */
  savedRedirect: string;
  /** A single sign-on is under way outside the app. */
  wait: boolean;
  setWait: (wait: boolean) => void;
  /** How the last single sign-on ended. It stays until the next login starts, for whichever form is shown by then. */
  singleSignOn: LoginResult | null;
  setSingleSignOn: (result: LoginResult | null) => void;
  signOnReport: SignOnReport;
  /** Opens the application; the keys must be stored. */
  enterApp: (path: string) => void;
  /** The application is loading. */
  isEntering: boolean;
}

export const LoginContext = createContext<LoginContextValue | null>(null);

export function useLoginContext() {
  const value = useContext(LoginContext);
  if (!value) throw new Error('Only the forms of the sign-in page have a LoginContext');
  return value;
}
