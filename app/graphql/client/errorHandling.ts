import { CombinedGraphQLErrors } from '@apollo/client';

/** Whether the server rejected the request because the session has ended. */
export const isSessionOver = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED');

/** Error messages of REST routes that members may see as they are. */
export const predefinedErrors: string[] = [];

/** Throws if a response with status 200 contains an error. */
export function checkFor200ErrorResponse({ res }: { res: unknown }) {
  const error = typeof res === 'object' && res !== null && 'error' in res ? res.error : undefined;
  if (!error) return;
  const isKnown = predefinedErrors.includes(String(error));
  const message = isKnown ? String(error) : 'An error occurred while making this request';
  // A server error, not a network error, so that `retryLink` doesn't retry it.
  throw new CombinedGraphQLErrors({ errors: [{ message }] });
}
