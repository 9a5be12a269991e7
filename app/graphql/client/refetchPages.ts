/*
 * Sends one request per cursor without waiting for the one before, and adds the next cursor found
 * in each answer to the later pages known for this query and first page. Nothing is returned, so
 * callers can't wait for the pages.
 */
import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { fetchPage } from './fetchPage';
import { laterPagesOf } from './laterPages';
import { atCursor, type Cursor } from './pagedList';
import { RETRY_UNTIL_SUCCESS } from './retryLink';
import { listIn, type Page } from './useNextPage';

/** Refetches the pages at these cursors, without a loading state. */
export function refetchPages<Answer extends Page, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Record<string, Answer>, Variables>,
  firstPage: NoInfer<Variables>,
  cursors: readonly Cursor[],
) {
  for (const cursor of cursors) {
    const page = { query, variables: atCursor(firstPage, cursor), context: RETRY_UNTIL_SUCCESS };
    // A rejected page is dropped on its own: the other pages still add their cursors.
    fetchPage(client, page).then(
      (answer) => laterPagesOf(query, firstPage).addNext(listIn(query, answer)?.cursor),
      () => undefined,
    );
  }
}
