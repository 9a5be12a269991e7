import { CombinedGraphQLErrors } from '@apollo/client';

/** What a REST route may say to members in its own words. */
export const predefinedErrors: string[] = [];

/** A refusal is an answer: nobody asks again, as after an answer that got lost. */
export const refusal = (message: string) => new CombinedGraphQLErrors({ errors: [{ message }] });

/** Some routes refuse with an answer that looks like a success. */
export function checkFor200ErrorResponse({ res }: { res: unknown }) {
  const error = typeof res === 'object' && res !== null && 'error' in res ? res.error : undefined;
  if (!error) return;
  const isKnown = predefinedErrors.includes(String(error));
  throw refusal(isKnown ? String(error) : 'An error occurred while making this request');
}
