import { ApolloLink } from '@apollo/client';
import { concat, concatMap, delay, of } from 'rxjs';

/** How many comments the first parts of a thread hold. */
const PARTS = [30, 150, 300, 500, 750];

/** Long enough for a slow page to draw what it has got. */
const PAUSE = 400;

/**
 * Hands a long thread to the cache in growing parts when it is first opened. Working through a thousand comments at once
 * would keep the page from showing any of them for more than a second on a phone. Belongs below the cache's own link,
 * which keeps what happens between two parts.
 */
export const threadInParts = new ApolloLink((operation, forward) => {
  const answers = forward(operation);
  const { operationName, query, variables, client } = operation;
  if (operationName !== 'GetPostComments' || client.readQuery({ query, variables })) return answers;
  return answers.pipe(
    concatMap((answer) => {
      const comments = answer.data?.getPostComments;
      if (!Array.isArray(comments)) return of(answer);
      const parts = PARTS.filter((size) => size < comments.length).map((size) => ({
        ...answer,
        data: { ...answer.data, getPostComments: comments.slice(0, size) },
      }));
      const [first = answer, ...rest] = [...parts, answer];
      return concat(of(first), ...rest.map(afterPause));
    }),
  );
});

const afterPause = (answer: ApolloLink.Result) => of(answer).pipe(delay(PAUSE));
