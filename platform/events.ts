import { EventEmitter, on } from 'node:events';

/** A kind of live event; its type parameter is the event's payload. */
export interface Topic<Event> {
  name: string;
  event?: Event;
}

export function topic<Event>(name: string): Topic<Event> {
  return { name };
}

/** Publishes events to all subscribed members of the tenant. */
export class Events {
  private readonly emitter = new EventEmitter().setMaxListeners(0);

  publish<Event>({ name }: Topic<Event>, event: Event) {
    this.emitter.emit(name, event);
  }

  /**
   * Iterates over the events of one or more topics, each converted by `select`. Events for which it returns undefined
   * are skipped.
   */
  listen<Event, Seen>(
    topics: Topic<Event> | readonly Topic<Event>[],
    select: (event: Event) => Seen | undefined,
  ): AsyncIterable<Seen> {
    const names = [topics].flat().map(({ name }) => name);
    const queue = new EventEmitter();
    const enqueue = (event: Event) => queue.emit('event', event);
    for (const name of names) this.emitter.on(name, enqueue);
    const events = on(queue, 'event');
    return {
      [Symbol.asyncIterator]: () => ({
        async next() {
          for (;;) {
            const { value, done } = await events.next();
            if (done) return { value: undefined, done: true };
            const seen = select(value[0] as Event);
            if (seen !== undefined) return { value: seen, done: false };
          }
        },
        return: async () => {
          for (const name of names) this.emitter.off(name, enqueue);
          await events.return?.();
          return { value: undefined, done: true };
        },
      }),
    };
  }
}

/** Maps each event of an async iterator. A generator couldn't be stopped before its next event. */
export function mapEvents<Event, Result>(
  events: AsyncIterable<Event>,
  change: (event: Event) => Result,
): AsyncIterable<Result> {
  return {
    [Symbol.asyncIterator]: () => {
      const queue = events[Symbol.asyncIterator]();
      return {
        async next() {
          const { value, done } = await queue.next();
          return done ? { value: undefined, done } : { value: change(value), done };
        },
        return: async () => {
          await queue.return?.();
          return { value: undefined, done: true };
        },
      };
    },
  };
}
