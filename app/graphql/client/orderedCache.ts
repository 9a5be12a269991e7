import {
  type ApolloCache,
  type ApolloClient,
  ApolloLink,
  type Cache,
  type InMemoryCache,
} from '@apollo/client';
import { isEqual, partition, sortBy } from 'es-toolkit';
import { OperationTypeNode } from 'graphql';
import { concat, concatMap, defer, EMPTY, finalize, of } from 'rxjs';
import { updateFoundPosts } from './foundPosts';
import { FrugalCache } from './frugalCache';
import { REFRESH } from './pagedList';
import { withoutOtherParts } from './threadInParts';

type Change = (cache: ApolloCache) => void;

/**
 * An update that the cache has received. Its `time` is when it arrived or, for the response to a query, when the
 * query was sent.
 */
interface CacheUpdate {
  time: number;
  change: Change;
  /** When the mutation that caused this update was sent. */
  mutation?: number;
}

const ROOTS = {
  [OperationTypeNode.QUERY]: 'ROOT_QUERY',
  [OperationTypeNode.MUTATION]: 'ROOT_MUTATION',
  [OperationTypeNode.SUBSCRIPTION]: 'ROOT_SUBSCRIPTION',
};

/**
 * Responses can arrive out of order. Whatever mutations, live events and later queries write while a query is in
 * flight is newer than its response, so it is written again on top of it: the cache ends up as if everything had
 * arrived in order. Likewise, mutations count in the order in which they were sent.
 */
export class OrderedCache extends FrugalCache {
  private time = 0;
  /** When the queries and mutations in flight were sent, the oldest first. */
  private readonly inFlight = new Set<number>();
  /** Updates that arrived since the oldest of those was sent, in order. */
  private updates: CacheUpdate[] = [];
  /** Whether an optimistic update is being written, for the first time or again on top of newer data. */
  private isOptimistic = false;
  /** When the mutation was sent whose response is being written. */
  private mutation?: number;

  /** For each query response: the newer updates to write on top of it, and whether it is in the cache. */
  private readonly responses = new WeakMap<object, { newer: readonly CacheUpdate[]; isTaken: boolean }>();

  override writeQuery(options: Parameters<FrugalCache['writeQuery']>[0]) {
    const response = options.data ? this.responses.get(options.data) : undefined;
    // Components that share a request also share its response, and each of them writes it.
    if (response?.isTaken && !options.overwrite) return;
    if (response) response.isTaken = true;
    const written = super.writeQuery(options);
    for (const { change } of response?.newer ?? []) change(this);
    return written;
  }

  override write(options: Cache.WriteOptions) {
    updateFoundPosts(this, options.result);
    return super.write(withoutOtherParts(options));
  }

  override batch<Result>(options: Cache.BatchOptions<InMemoryCache, Result>) {
    if (typeof options.optimistic !== 'string') return super.batch(options);
    const update = (cache: InMemoryCache) => {
      this.isOptimistic = true;
      try {
        return options.update(cache);
      } finally {
        this.isOptimistic = false;
      }
    };
    return super.batch({ ...options, update });
  }

  /**
   * Changes the cache by hand, and again after responses that were in flight meanwhile. Optimistic updates are
   * excluded: Apollo reapplies or rolls back those itself.
   */
  change(change: Change) {
    if (!this.isOptimistic) this.note({ time: this.now(), change, mutation: this.mutation });
    change(this);
  }

  /** Must come before the links that send requests. */
  readonly link = new ApolloLink((operation, forward) => {
    // An operation with `changesNothing` may wait for the socket indefinitely, and all updates in that time would have
    // to be kept.
    if (operation.getContext().changesNothing) return forward(operation);
    const sent = this.now();
    if (operation.operationType !== OperationTypeNode.SUBSCRIPTION) this.inFlight.add(sent);
    const isMutation = operation.operationType === OperationTypeNode.MUTATION;
    return forward(operation).pipe(
      concatMap((response) => {
        if (isMutation) return this.passMutation(operation, response, sent);
        this.noteOther(operation, response, sent);
        return of(response);
      }),
      finalize(() => this.inFlight.delete(sent)),
    );
  });

  private noteOther(operation: ApolloLink.Operation, response: ApolloLink.Result, sent: number) {
    const isQuery = operation.operationType === OperationTypeNode.QUERY;
    const newer = this.updates.filter(({ time }) => time > sent);
    if (isQuery && response.data) this.responses.set(response.data, { newer, isTaken: false });
    this.noteResponse(operation, response, { time: isQuery ? sent : this.now() });
  }

  /** Writes the updates of mutations that were sent later on top of this response. */
  private passMutation(operation: ApolloLink.Operation, response: ApolloLink.Result, sent: number) {
    const [later, others] = partition(this.updates, ({ mutation = 0 }) => mutation > sent);
    this.updates = others;
    this.noteResponse(operation, response, { time: this.now(), mutation: sent });
    this.mutation = sent;
    const writeLater = defer(() => {
      this.mutation = undefined;
      if (later.length > 0) this.writeAgain(operation.client, later);
      return EMPTY;
    });
    return concat(of(response), writeLater);
  }

  /** The server may have applied the mutations in another order, so queries that both changed are refetched. */
  private writeAgain(client: ApolloClient, later: readonly CacheUpdate[]) {
    const updateCache = () => {
      for (const update of later) {
        this.note({ ...update, time: this.now() });
        update.change(this);
      }
    };
    const onQueryUpdated: ApolloClient.RefetchQueriesOptions<ApolloCache, void>['onQueryUpdated'] = (
      { query, variables },
      diff,
      before,
    ) => {
      if (isEqual(diff.result, before?.result)) return;
      const options = {
        query,
        variables,
        fetchPolicy: 'network-only',
        context: { [REFRESH]: true },
      } as const;
      client.query(options).catch(() => undefined);
    };
    void client.refetchQueries({ updateCache, onQueryUpdated });
  }

  private noteResponse(
    { operationType, query, variables }: ApolloLink.Operation,
    { data, extensions }: ApolloLink.Result,
    update: Omit<CacheUpdate, 'change'>,
  ) {
    if (!data) return;
    const response = { dataId: ROOTS[operationType], query, variables, result: data, extensions };
    this.note({ ...update, change: (cache) => cache.write(response) });
  }

  private now() {
    this.time += 1;
    return this.time;
  }

  /** Adds an update, and drops those that arrived before the oldest request in flight was sent. */
  private note(update: CacheUpdate) {
    const [oldest = Number.POSITIVE_INFINITY] = this.inFlight;
    this.updates = sortBy([...this.updates, update], ['time']).filter(({ time }) => time > oldest);
  }
}

/** For code that receives a generic cache, such as a mutation's `update`. */
export function changeInOrder(cache: ApolloCache, change: Change) {
  if (cache instanceof OrderedCache) cache.change(change);
  else change(cache);
}
