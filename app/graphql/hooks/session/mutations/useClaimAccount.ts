/*
 * Sends a claim for an existing account to the server and reports the outcome through
 * useSessionCall, which supplies the loading and error state. It doesn't sign the person in.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { makeDefaultError, Refusal, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';

const DEFAULT_ERROR = makeDefaultError('claiming your account');

export interface ClaimArguments {
  /** The employee ID. */
  username: string;
  /** In the format of a date input: "2000-01-31". */
  dateOfBirth: string;
  email: string;
  phoneNumber: string;
  password: string;
  confirmPassword: string;
}

/** Claims an account that an administrator has created for this person. */
export function useClaimAccount() {
  const { run, loading, error } = useSessionCall(async (claim: ClaimArguments) => {
    // The endpoint expects the month first, so "2000-01-31" is sent as "01/31/2000".
    const [year, month, day] = claim.dateOfBirth.split('-');
    const { verifyError } = await getRestClient().post<{ verifyError?: string }>('/verifyjoinnow.json', {
      employee_id: claim.username,
      date_of_birth: `${month}/${day}/${year}`,
      email: claim.email,
      phone: claim.phoneNumber,
      password1: claim.password,
      password2: claim.confirmPassword,
    });
    // A refusal arrives in the body of the reply, so without this throw the claim would count as
    // successful.
    if (verifyError) throw new Refusal(verifyError);
    return { success: true };
  }, DEFAULT_ERROR);
  return { claimAccount: run, loading, error };
}
