/*
 * Checks an ID or email address before joining and keeps the account type from the reply. The type
 * is in both the result and `userType`, so a caller can await it or render from it.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { makeDefaultError, Refusal, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';
import { useState } from 'react';

export enum JoinNowUserType {
  unclaimed = 'unclaimedUser',
  sooUser = 'ssoUser',
  localUser = 'localUser',
}

const DEFAULT_ERROR = makeDefaultError('joining');

/** Checks which type of account an employee ID or email address has. */
export function useVerifyJoinNow() {
  const [userType, setUserType] = useState<string | null>(null);
  const { run, loading, error } = useSessionCall(async ({ username }: { username: string }) => {
    const { userClaimed } = await getRestClient().get<{ userClaimed: string }>('/verifyjoinnow.json', {
      usernameInput: username,
    });
    // Thrown before the state is set, so after an unknown ID `userType` still has the value of the
    // last successful check.
    if (userClaimed === 'userNotFound') throw new Refusal('Employee ID or Email not registered.');
    setUserType(userClaimed);
    return { success: true, userType: userClaimed };
  }, DEFAULT_ERROR);
  return { verifyJoinNow: run, loading, error, userType };
}
