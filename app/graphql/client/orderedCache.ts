import { type ApolloCache, ApolloLink, type Cache, type InMemoryCache } from '@apollo/client';
import { sortBy } from 'es-toolkit';
import { OperationTypeNode } from 'graphql';
import { finalize, map } from 'rxjs';
import { BlockCache } from './blockCache';
import { withoutOtherParts } from './threadInParts';

type Change = (cache: ApolloCache) => void;

/** Something that the cache has taken up. A query's answer counts for when it was asked for, anything else for when it came. */
interface News {
  time: number;
  change: Change;
}

/** Where an answer carries what is newer than itself from the link to the cache. */
const NEWER = 'newer';

const ROOTS = {
  [OperationTypeNode.QUERY]: 'ROOT_QUERY',
  [OperationTypeNode.MUTATION]: 'ROOT_MUTATION',
  [OperationTypeNode.SUBSCRIPTION]: 'ROOT_SUBSCRIPTION',
};

/**
 * Answers don't come in the order in which they were asked for. What mutations, live events and later queries have
 * brought while a query was on its way is newer than its answer, so it is written once more on top of it: the cache ends
 * as if everything had come in order.
 */
export class OrderedCache extends BlockCache {
  private time = 0;
  /** When the queries that are on their way were sent, the oldest first. */
  private readonly underway = new Set<number>();
  /** What has come since then, in order. */
  private news: News[] = [];
  /** Whether a guess is being written, for the first time or again on top of something newer. */
  private isGuessing = false;

  /** The answers to queries, and whether the cache has taken them up. */
  private readonly answers = new WeakMap<object, boolean>();

  override writeQuery(options: Parameters<BlockCache['writeQuery']>[0]) {
    const { data, overwrite } = options;
    // The parts of a screen that ask for the same share one answer, and each of them brings it here.
    if (data && !overwrite && this.answers.get(data)) return;
    if (data && this.answers.has(data)) this.answers.set(data, true);
    const written = super.writeQuery(options);
    const newer = options.extensions?.[NEWER] as News[] | undefined;
    for (const { change } of newer ?? []) change(this);
    return written;
  }

  override write(options: Cache.WriteOptions) {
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
    if (!this.isGuessing) this.note(this.now(), change);
    change(this);
  }

  /** Belongs above the links that send. */
  readonly link = new ApolloLink((operation, forward) => {
    const { operationType, query, variables } = operation;
    const isQuery = operationType === OperationTypeNode.QUERY;
    const sent = this.now();
    if (isQuery) this.underway.add(sent);
    return forward(operation).pipe(
      map((answer) => {
        const { data, extensions } = answer;
        const newer = isQuery ? this.news.filter(({ time }) => time > sent) : [];
        if (data) {
          if (isQuery) this.answers.set(data, false);
          this.note(isQuery ? sent : this.now(), (cache) =>
            cache.write({ dataId: ROOTS[operationType], query, variables, result: data, extensions }),
          );
        }
        return newer.length > 0
          ? { ...answer, extensions: { ...answer.extensions, [NEWER]: newer } }
          : answer;
      }),
      finalize(() => this.underway.delete(sent)),
    );
  });

  private now() {
    this.time += 1;
    return this.time;
  }

  /** Keeps only what an answer on its way may have to go below. */
  private note(time: number, change: Change) {
    const [oldest = Number.POSITIVE_INFINITY] = this.underway;
    this.news = sortBy([...this.news, { time, change }], ['time']).filter((news) => news.time > oldest);
  }
}

/** For code that is handed any cache, such as a mutation's `update`. */
export function changeInOrder(cache: ApolloCache, change: Change) {
  if (cache instanceof OrderedCache) cache.change(change);
  else change(cache);
}
