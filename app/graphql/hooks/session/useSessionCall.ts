import { CONFIG } from 'app/config';
import { useState } from 'react';

/** How a call ended. One that only started something, such as a single sign-on, has neither success nor error. */
export type SessionResult<Answer = object> =
  ({ success: true } & Answer) | { success: false; error?: { message: string } };

/** Carries the reason that the server gives for a no; the member reads it as it stands. */
export class Refusal extends Error {}

/** What the member reads when a call fails without a reason. */
export function makeDefaultError(failedStep: string) {
  return new Error(`There was an issue ${failedStep}.  Please contact ${CONFIG.supportEmail} for help.`);
}

/**
 * Follows one call of the sign-in page. `run` never throws: a failure is its result and stands in `error` until the
 * next run. Without a default error the failure of the request itself is told.
 */
export function useSessionCall<Args, Answer>(
  call: (args: Args) => Promise<SessionResult<Answer>>,
  defaultError?: Error,
) {
  const [state, setState] = useState<{ loading: boolean; error: Error | null }>({
    loading: false,
    error: null,
  });
  const run = async (args: Args): Promise<SessionResult<Answer>> => {
    setState({ loading: true, error: null });
    try {
      const result = await call(args);
      setState({ loading: false, error: null });
      return result;
    } catch (failure) {
      const isTold = failure instanceof Refusal || !defaultError;
      const error = isTold ? (failure as Error) : defaultError;
      setState({ loading: false, error });
      return { success: false, error };
    }
  };
  return { run, ...state };
}
