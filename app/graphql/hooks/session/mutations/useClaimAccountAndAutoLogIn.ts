/*
 * Claims an account and then signs in with the same username and password, as one call with one
 * loading and error state.
 */
import { type ClaimArguments, useClaimAccount } from './useClaimAccount';
import { useLoginWithAuthTypeCheck } from './useLoginWithAuthTypeCheck';

export function useClaimAccountAndAutoLogIn() {
  const { claimAccount, loading, error } = useClaimAccount();
  const login = useLoginWithAuthTypeCheck();
  const claimAccountAndAutoLogIn = async (claim: ClaimArguments) => {
    const claimed = await claimAccount(claim);
    // A failed claim is returned as the result, and no sign-in is attempted.
    if (!claimed.success) return claimed;
    return login.loginWithAuthTypeCheck({ username: claim.username, password: claim.password });
  };
  return { claimAccountAndAutoLogIn, loading: loading || login.loading, error: error ?? login.error };
}
