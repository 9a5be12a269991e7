import { EventEmitter, on } from 'node:events';

/** A kind of live event and, in its type, what an event of this kind carries. */
export interface Topic<Event> {
  name: string;
  event?: Event;
}

export function topic<Event>(name: string): Topic<Event> {
  return { name };
}

/** Carries what happened in the organisation to every member whom it concerns. */
export class Events {
  private readonly emitter = new EventEmitter().setMaxListeners(0);

  publish<Event>({ name }: Topic<Event>, event: Event) {
    this.emitter.emit(name, event);
  }

  /** The events of one or more topics as one listener sees them; `see` answers undefined for what isn't theirs. */
  listen<Event, Seen>(
    topics: Topic<Event> | readonly Topic<Event>[],
    see: (event: Event) => Seen | undefined,
  ): AsyncIterable<Seen> {
    const names = [topics].flat().map(({ name }) => name);
    const heard = new EventEmitter();
    const hear = (event: Event) => heard.emit('event', event);
    for (const name of names) this.emitter.on(name, hear);
    const events = on(heard, 'event');
    return {
      [Symbol.asyncIterator]: () => ({
        async next() {
          for (;;) {
            const { value, done } = await events.next();
            if (done) return { value: undefined, done: true };
            const seen = see(value[0] as Event);
            if (seen !== undefined) return { value: seen, done: false };
          }
        },
        return: async () => {
          for (const name of names) this.emitter.off(name, hear);
          await events.return?.();
          return { value: undefined, done: true };
        },
      }),
    };
  }
}

/** Hands each event on in another form. A generator would do, but it would hear on until the next event. */
export function mapEvents<Event, Result>(
  events: AsyncIterable<Event>,
  change: (event: Event) => Result,
): AsyncIterable<Result> {
  return {
    [Symbol.asyncIterator]: () => {
      const heard = events[Symbol.asyncIterator]();
      return {
        async next() {
          const { value, done } = await heard.next();
          return done ? { value: undefined, done } : { value: change(value), done };
        },
        return: async () => {
          await heard.return?.();
          return { value: undefined, done: true };
        },
      };
    },
  };
}
