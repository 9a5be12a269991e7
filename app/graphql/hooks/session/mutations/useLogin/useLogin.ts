/*
 * Signs a member in by one of two routes. `login` clears the last single sign-on result and passes
 * its arguments to the `run` of `useSessionCall`. For a type in SSO_AUTH_TYPES the provider's page
 * opens, and the login context holds the wait state and the outcome. Other types post the
 * credentials, store the two returned keys as cookies and check that they were kept. Failures come
 * back as a result, since `run` never throws.
 */
import { getMainDomain, isLoggedIn, setCookie } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import { type LoginResult, useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import type { AuthServer } from 'app/graphql/hooks/session/query/useGetUsernameAuthType';
import { makeDefaultError, Refusal, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';
import { isNative } from 'app/native/isNative';
import { useState } from 'react';
import { openExternalSSOWindow } from './openExternalSSOWindow';
import { openInAppSSOWindow } from './openInAppSSOWindow';

const SSO_AUTH_TYPES = [
  'saml20sp',
  'saml20redirect',
  'adfsredirect',
  'adfspassthrough',
  'offsite',
  'googleoauth2',
];

/** For these types the server passes the typed password on. All others ask for it on their own page. */
const PASSWORD_TAKING_AUTH_TYPES = ['adfspassthrough', 'offsite'];

const DEFAULT_ERROR = makeDefaultError('logging in');

/**
 * A Refusal, because `useSessionCall` replaces the message of other errors with the default one.
 */
const KEPT_NOWHERE = new Refusal(
  'Your browser didn’t save your sign-in. Please allow cookies for this page, then try again.',
);

export interface Credentials {
  username: string;
  password?: string | null;
}

interface LoginArguments {
  credentials: Credentials;
  /** Undefined if the server couldn't be reached. */
  authServer?: AuthServer;
}

interface LoginReply {
  auth_info?: { session_key?: string; shared_key?: string; redirect_url?: string };
  params?: { error_msg?: string };
}

/**
 * Only values are encoded, so names must already fit a URL. Null and undefined give an empty
 * value: { username: 'a b', password: undefined } becomes username=a%20b&password=
 */
export function encodeParamsToURL(params: Record<string, string | null | undefined>) {
  return Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
    .join('&');
}

/** Signs in with a password, or opens the provider of a single sign-on. */
export function useLogin() {
  const { wait, setWait, singleSignOn, setSingleSignOn, signOnReport } = useLoginContext();
  const [response, setResponse] = useState<LoginResult | null>(null);

  const startSingleSignOn = ({ username, password }: Credentials, { type, settings }: AuthServer) => {
    const credentials = {
      username,
      password: PASSWORD_TAKING_AUTH_TYPES.includes(type) ? password : undefined,
    };
    const url = `${getMainDomain()}/login?${encodeParamsToURL({ method: 'POST', ...credentials })}`;
    const ssoAuthNativeUrl = `${url}&taluvrenNativeLogin=yes`;
    if (!isNative()) window.location.assign(url);
    else if (settings?.webViewCapable) openInAppSSOWindow({ ssoAuthNativeUrl, ...signOnReport });
    else openExternalSSOWindow({ ssoAuthNativeUrl });
    setWait(true);
  };

  const { run, loading, error } = useSessionCall(
    async ({ credentials, authServer }: LoginArguments): Promise<LoginResult> => {
      if (!authServer) throw DEFAULT_ERROR;
      if (SSO_AUTH_TYPES.includes(authServer.type)) {
        startSingleSignOn(credentials, authServer);
        // Neither success nor error: the sign-in has only started and goes on at the provider.
        return { success: false };
      }
      const { auth_info, params } = await getRestClient().post<LoginReply>('/login.json', credentials);
      // Both keys are required. A reply that lacks one shows the server's own message if it has
      // one.
      if (!auth_info?.session_key || !auth_info.shared_key) {
        throw params?.error_msg ? new Refusal(params.error_msg) : DEFAULT_ERROR;
      }
      setCookie('session_key', auth_info.session_key);
      setCookie('shared_key', auth_info.shared_key);
      // Must come after both cookies are set, so that keys the browser dropped end in an error and
      // not in a success.
      if (!isLoggedIn()) throw KEPT_NOWHERE;
      return { success: true, redirect: auth_info.redirect_url };
    },
    DEFAULT_ERROR,
  );

  const login = async (args: LoginArguments) => {
    // Otherwise the error of an earlier single sign-on would still show during this attempt.
    setSingleSignOn(null);
    const result = await run(args);
    setResponse(result);
    return result;
  };
  const signOnError = singleSignOn?.success === false ? singleSignOn.error : undefined;
  return { login, loading, error: error ?? signOnError ?? null, wait, response };
}
