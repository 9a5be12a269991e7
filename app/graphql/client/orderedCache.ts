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
interface News {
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
  private readonly underway = new Set<number>();
  /** Updates that arrived since the oldest of those was sent, in order. */
  private news: News[] = [];
  /** Whether an optimistic update is being written, for the first time or again on top of newer data. */
  private isGuessing = false;
  /** When the mutation was sent whose response is being written. */
  private mutation?: number;

  /** For each query response: the newer updates to write on top of it, and whether it is in the cache. */
  private readonly answers = new WeakMap<object, { newer: readonly News[]; isTaken: boolean }>();

  override writeQuery(options: Parameters<FrugalCache['writeQuery']>[0]) {
    const answer = options.data ? this.answers.get(options.data) : undefined;
    // Components that share a request also share its response, and each of them writes it.
    if (answer?.isTaken && !options.overwrite) return;
    if (answer) answer.isTaken = true;
    const written = super.writeQuery(options);
    for (const { change } of answer?.newer ?? []) change(this);
    return written;
  }

  override write(options: Cache.WriteOptions) {
    updateFoundPosts(this, options.result);
    return super.write(withoutOtherParts(options));
  }

  override batch<Result>(options: Cache.BatchOptions<InMemoryCache, Result>) {
    if (typeof options.optimistic !== 'string') return super.batch(options);
    const update = (cache: InMemoryCache) => {
      this.isGuessing = true;
      try {
        return options.update(cache);
      } finally {
        this.isGuessing = false;
      }
    };
    return super.batch({ ...options, update });
  }

  /**
   * Changes the cache by hand, and again after responses that were in flight meanwhile. Optimistic updates are
   * excluded: Apollo reapplies or rolls back those itself.
   */
  change(change: Change) {
    if (!this.isGuessing) this.note({ time: this.now(), change, mutation: this.mutation });
    change(this);
  }

  /** Must come before the links that send requests. */
  readonly link = new ApolloLink((operation, forward) => {
    // Such a mutation may wait for the socket indefinitely, and all updates in that time would have to be kept.
    if (operation.getContext().changesNothing) return forward(operation);
    const sent = this.now();
    if (operation.operationType !== OperationTypeNode.SUBSCRIPTION) this.underway.add(sent);
    const isMutation = operation.operationType === OperationTypeNode.MUTATION;
    return forward(operation).pipe(
      concatMap((answer) => {
        if (isMutation) return this.passMutation(operation, answer, sent);
        this.noteOther(operation, answer, sent);
        return of(answer);
      }),
      finalize(() => this.underway.delete(sent)),
    );
  });

  private noteOther(operation: ApolloLink.Operation, answer: ApolloLink.Result, sent: number) {
    const isQuery = operation.operationType === OperationTypeNode.QUERY;
    const newer = this.news.filter(({ time }) => time > sent);
    if (isQuery && answer.data) this.answers.set(answer.data, { newer, isTaken: false });
    this.noteAnswer(operation, answer, { time: isQuery ? sent : this.now() });
  }

  /** Writes the updates of mutations that were sent later on top of this response. */
  private passMutation(operation: ApolloLink.Operation, answer: ApolloLink.Result, sent: number) {
    const [later, others] = partition(this.news, ({ mutation = 0 }) => mutation > sent);
    this.news = others;
    this.noteAnswer(operation, answer, { time: this.now(), mutation: sent });
    this.mutation = sent;
    const writeLater = defer(() => {
      this.mutation = undefined;
      if (later.length > 0) this.writeAgain(operation.client, later);
      return EMPTY;
    });
    return concat(of(answer), writeLater);
  }

  /** The server may have applied the mutations in another order, so queries that both changed are refetched. */
  private writeAgain(client: ApolloClient, later: readonly News[]) {
    const updateCache = () => {
      for (const news of later) {
        this.note({ ...news, time: this.now() });
        news.change(this);
      }
    };
    const onQueryUpdated: ApolloClient.RefetchQueriesOptions<ApolloCache, void>['onQueryUpdated'] = (
      { query, variables },
      diff,
      before,
    ) => {
      if (isEqual(diff.result, before?.result)) return;
      const question = {
        query,
        variables,
        fetchPolicy: 'network-only',
        context: { [REFRESH]: true },
      } as const;
      client.query(question).catch(() => undefined);
    };
    void client.refetchQueries({ updateCache, onQueryUpdated });
  }

  private noteAnswer(
    { operationType, query, variables }: ApolloLink.Operation,
    { data, extensions }: ApolloLink.Result,
    news: Omit<News, 'change'>,
  ) {
    if (!data) return;
    const answer = { dataId: ROOTS[operationType], query, variables, result: data, extensions };
    this.note({ ...news, change: (cache) => cache.write(answer) });
  }

  private now() {
    this.time += 1;
    return this.time;
  }

  /** Drops updates that no request in flight is older than. */
  private note(news: News) {
    const [oldest = Number.POSITIVE_INFINITY] = this.underway;
    this.news = sortBy([...this.news, news], ['time']).filter(({ time }) => time > oldest);
  }
}

/** For code that receives a generic cache, such as a mutation's `update`. */
export function changeInOrder(cache: ApolloCache, change: Change) {
  if (cache instanceof OrderedCache) cache.change(change);
  else change(cache);
}
