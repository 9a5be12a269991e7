import { type ApolloCache, ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { finalize, map } from 'rxjs';
import { BlockCache } from './blockCache';

type Change = (cache: ApolloCache) => void;

/** A query on its way, with what has come since it was sent. */
interface Underway {
  operationName: string | undefined;
  newer: Change[];
}

/** Where an answer carries what is newer than itself from the link to the cache. */
const NEWER = 'newer';

const ROOTS = {
  [OperationTypeNode.QUERY]: 'ROOT_QUERY',
  [OperationTypeNode.MUTATION]: 'ROOT_MUTATION',
  [OperationTypeNode.SUBSCRIPTION]: 'ROOT_SUBSCRIPTION',
};

/**
 * Answers don't come in the order in which they were asked for. What mutations, live events and later queries for the
 * same have brought while a query was on its way is newer than its answer, so it is written once more on top of it:
 * the cache ends as if everything had come in order.
 */
export class OrderedCache extends BlockCache {
  private readonly underway = new Set<Underway>();

  override writeQuery(options: Parameters<BlockCache['writeQuery']>[0]) {
    const written = super.writeQuery(options);
    const newer = options.extensions?.[NEWER] as Change[] | undefined;
    for (const change of newer ?? []) change(this);
    return written;
  }

  /** Changes by hand what answers that are on their way can't know yet. */
  change(change: Change) {
    for (const { newer } of this.underway) newer.push(change);
    change(this);
  }

  /** Belongs above the links that send. */
  readonly link = new ApolloLink((operation, forward) => {
    const { operationName, operationType, query, variables } = operation;
    const own: Underway = { operationName, newer: [] };
    const isQuery = operationType === OperationTypeNode.QUERY;
    if (isQuery) this.underway.add(own);
    return forward(operation).pipe(
      map((answer) => {
        const { data } = answer;
        const writeAgain: Change = (cache) =>
          cache.write({ dataId: ROOTS[operationType], query, variables, result: data });
        for (const other of this.underway) {
          // Those that follow in the set were sent later.
          if (other === own) break;
          if (data && (!isQuery || other.operationName === operationName)) other.newer.push(writeAgain);
        }
        return own.newer.length > 0
          ? { ...answer, extensions: { ...answer.extensions, [NEWER]: own.newer } }
          : answer;
      }),
      finalize(() => this.underway.delete(own)),
    );
  });
}

/** For code that is handed any cache, such as a mutation's `update`. */
export function changeInOrder(cache: ApolloCache, change: Change) {
  if (cache instanceof OrderedCache) cache.change(change);
  else change(cache);
}
