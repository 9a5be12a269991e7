import { CONFIG } from 'app/config';
import { useState } from 'react';

/** The result of a call. One that only starts something, such as a single sign-on, has neither success nor error. */
export type SessionResult<Answer = object> =
  ({ success: true } & Answer) | { success: false; error?: { message: string } };

/** An error whose message comes from the server and is shown to the member. */
export class Refusal extends Error {}

/** The message for a failure without a reason. */
export function makeDefaultError(failedStep: string) {
  return new Error(`There was an issue ${failedStep}.  Please contact ${CONFIG.supportEmail} for help.`);
}

/**
 * Tracks a request of the sign-in page. `run` never throws: a failure is returned, and kept in `error` until the next
 * run. Without a default error, `error` is the request's own.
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
      const hasMessage = failure instanceof Refusal || !defaultError;
      const error = hasMessage ? (failure as Error) : defaultError;
      setState({ loading: false, error });
      return { success: false, error };
    }
  };
  return { run, ...state };
}
