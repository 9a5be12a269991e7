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
import { takeUpFoundPosts } from './foundPosts';
import { FrugalCache } from './frugalCache';
import { REFRESH } from './pagedList';
import { withoutOtherParts } from './threadInParts';

type Change = (cache: ApolloCache) => void;

/** Something that the cache has taken up. A query's answer counts for when it was asked for, anything else for when it came. */
interface News {
  time: number;
  change: Change;
  /** When the mutation was sent that has brought it. */
  mutation?: number;
}

const ROOTS = {
  [OperationTypeNode.QUERY]: 'ROOT_QUERY',
  [OperationTypeNode.MUTATION]: 'ROOT_MUTATION',
  [OperationTypeNode.SUBSCRIPTION]: 'ROOT_SUBSCRIPTION',
};

/**
 * Answers don't come in the order in which they were asked for. What mutations, live events and later queries have
 * brought while a query was on its way is newer than its answer, so it is written once more on top of it: the cache ends
 * as if everything had come in order. In the same way, mutations count in the order in which they were sent.
 */
export class OrderedCache extends FrugalCache {
  private time = 0;
  /** When the queries and mutations that are on their way were sent, the oldest first. */
  private readonly underway = new Set<number>();
  /** What has come since then, in order. */
  private news: News[] = [];
  /** Whether a guess is being written, for the first time or again on top of something newer. */
  private isGuessing = false;
  /** The mutation whose answer is being taken up. */
  private mutation?: number;

  /** The answers to queries: what is newer than they are, and whether the cache has taken them up. */
  private readonly answers = new WeakMap<object, { newer: readonly News[]; isTaken: boolean }>();

  override writeQuery(options: Parameters<FrugalCache['writeQuery']>[0]) {
    const answer = options.data ? this.answers.get(options.data) : undefined;
    // The parts of a screen that ask for the same share one answer, and each of them brings it here.
    if (answer?.isTaken && !options.overwrite) return;
    if (answer) answer.isTaken = true;
    const written = super.writeQuery(options);
    for (const { change } of answer?.newer ?? []) change(this);
    return written;
  }

  override write(options: Cache.WriteOptions) {
    takeUpFoundPosts(this, options.result);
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

  /** Changes by hand what answers that are on their way can't know yet. What is only a guess is left to itself. */
  change(change: Change) {
    if (!this.isGuessing) this.note({ time: this.now(), change, mutation: this.mutation });
    change(this);
  }

  /** Belongs above the links that send. */
  readonly link = new ApolloLink((operation, forward) => {
    // It may wait for a socket forever, and everything that came meanwhile with it.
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

  /** What later mutations have brought already counts more, as soon as the cache has taken this answer up. */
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

  /** The server may have taken the changes up in another order, so it is asked for what they have both changed. */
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

  /** Keeps only what an answer on its way may have to go below. */
  private note(news: News) {
    const [oldest = Number.POSITIVE_INFINITY] = this.underway;
    this.news = sortBy([...this.news, news], ['time']).filter(({ time }) => time > oldest);
  }
}

/** For code that is handed any cache, such as a mutation's `update`. */
export function changeInOrder(cache: ApolloCache, change: Change) {
  if (cache instanceof OrderedCache) cache.change(change);
  else change(cache);
}
