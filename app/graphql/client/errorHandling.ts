import { CombinedGraphQLErrors } from '@apollo/client';

/** The server doesn't know the session any more. */
export const isSessionOver = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED');

/** What a REST route may say to members in its own words. */
export const predefinedErrors: string[] = [];

/** Some routes refuse with an answer that looks like a success. */
export function checkFor200ErrorResponse({ res }: { res: unknown }) {
  const error = typeof res === 'object' && res !== null && 'error' in res ? res.error : undefined;
  if (!error) return;
  const isKnown = predefinedErrors.includes(String(error));
  const message = isKnown ? String(error) : 'An error occurred while making this request';
  // A refusal is an answer: nobody asks again, as after an answer that got lost.
  throw new CombinedGraphQLErrors({ errors: [{ message }] });
}
