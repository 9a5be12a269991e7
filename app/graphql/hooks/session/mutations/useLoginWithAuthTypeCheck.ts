/*
 * Chains the lookup of the auth type and the login. A failed lookup passes undefined to `login`,
 * which then fails with its default error, but the lookup's own error takes precedence here.
 */
import { useGetUsernameAuthType } from 'app/graphql/hooks/session/query/useGetUsernameAuthType';
import { type Credentials, useLogin } from './useLogin';

/** Fetches how the username signs in, then signs in that way. */
export function useLoginWithAuthTypeCheck() {
  const check = useGetUsernameAuthType();
  const { login, loading, error, wait, response } = useLogin();
  const loginWithAuthTypeCheck = async (credentials: Credentials) =>
    login({ credentials, authServer: await check.getUsernameAuthType(credentials.username) });
  return {
    loginWithAuthTypeCheck,
    loading: check.loading || loading,
    error: check.error ?? error,
    wait,
    response,
  };
}
