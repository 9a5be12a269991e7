/*
 * Creates an account and signs in to it as one call; if joining fails, that result is returned and
 * no sign-in follows.
 */
import { type JoinArguments, useJoin } from './useJoin';
import { useLoginWithAuthTypeCheck } from './useLoginWithAuthTypeCheck';

export function useJoinAndAutoLogIn() {
  const { join, loading, error } = useJoin();
  const login = useLoginWithAuthTypeCheck();
  const joinAndAutoLogIn = async (account: JoinArguments) => {
    const joined = await join(account);
    if (!joined.success) return joined;
    // New members have no separate username, so the email address serves as one.
    return login.loginWithAuthTypeCheck({ username: account.email, password: account.password });
  };
  return { joinAndAutoLogIn, loading: loading || login.loading, error: error ?? login.error };
}
