import { afterPaint } from 'app/_helpers/afterPaint';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { uuid } from 'app/_helpers/uuid';
import { forget, type KeptDraft, keep } from 'app/graphql/hooks/posts/drafts/keptDrafts';
import type { ChatMessage } from './types';

/** What a member has written in a chat and no server has yet. It stays on the device until one does. */
export interface Unsent {
  /** What stands in the composer. */
  text: string;
  /** What was sent, in order. */
  messages: readonly ChatMessage[];
}

export interface Delivery {
  message: ChatMessage;
  /** The server may have it already. */
  isRepeated: boolean;
  /** Whether the member who wrote it is still signed in. */
  isCurrent: () => boolean;
}

/** Settles once the server has answered, with whether it has the message now. */
type Deliver = (delivery: Delivery) => Promise<boolean>;

export type Outbox = ReturnType<typeof makeOutbox>;

const NOTHING: Unsent = { text: '', messages: [] };

function makeOutbox(owner: string, roomId: number, deliver: Deliver) {
  const key = uuid();
  const listeners = new Set<() => void>();
  let unsent = NOTHING;
  let isSending = false;
  let isClosed = false;
  /** Puts a text before what stands in the open composer. */
  let composer: ((text: string) => void) | undefined;
  /** Messages that an earlier page may have sent. */
  const repeated = new Set<string>();

  const change = (changes: Partial<Unsent>) => {
    unsent = { ...unsent, ...changes };
    if (unsent.text || unsent.messages.length > 0) keep({ key, owner, id: roomId, input: unsent });
    else forget(key);
    for (const listener of listeners) listener();
  };

  const withdraw = (gone: readonly ChatMessage[]) =>
    change({ messages: unsent.messages.filter(({ uuid: id }) => !gone.some((other) => other.uuid === id)) });

  const giveBack = (text: string) => {
    if (composer) composer(text);
    else change({ text: text + unsent.text });
  };

  /**
   * One after the other, so that they arrive in the order in which they were written. What is refused goes back into the
   * composer together, in the same order.
   */
  const sendAll = async () => {
    if (isSending) return;
    isSending = true;
    const refused: ChatMessage[] = [];
    const findNext = () => unsent.messages.find((message) => !refused.includes(message));
    for (let message = findNext(); message; message = findNext()) {
      const isRepeated = repeated.has(message.uuid);
      const isTaken = await deliver({ message, isRepeated, isCurrent: () => !isClosed });
      if (isClosed) return;
      if (isTaken) withdraw([message]);
      else refused.push(message);
    }
    isSending = false;
    if (refused.length === 0) return;
    giveBack(refused.map(({ content }) => content).join(''));
    withdraw(refused);
  };

  return {
    giveBack,
    /** While a composer is open, it takes back itself what could not be sent. */
    openComposer(prepend: (text: string) => void) {
      composer = prepend;
      return () => {
        composer = undefined;
      };
    },
    getText: () => unsent.text,
    keepText(text: string) {
      if (text !== unsent.text) change({ text });
    },
    getMessages: () => unsent.messages,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Sends what stood in the composer. */
    send(message: ChatMessage) {
      change({ text: '', messages: [...unsent.messages, message] });
      afterPaint(() => void sendAll());
    },
    /** Goes on with what a page has left behind that ended too soon. */
    takeUp({ key: keptKey, input }: KeptDraft<Unsent>) {
      if (keptKey === key) return;
      for (const message of input.messages) repeated.add(message.uuid);
      if (input.text) giveBack(input.text);
      change({ messages: [...input.messages, ...unsent.messages] });
      forget(keptKey);
      void sendAll();
    },
    /** What is unsent waits on the device for its own member. */
    close() {
      isClosed = true;
    },
  };
}

const outboxes = new Map<string, Outbox>();

onSessionChange(() => {
  for (const outbox of outboxes.values()) outbox.close();
  outboxes.clear();
});

/** The outbox of a chat. It outlives the screen, so that what was sent a moment ago still arrives. */
export function outboxOf(owner: string, roomId: number, deliver: Deliver) {
  const name = `${owner} ${roomId}`;
  const outbox = outboxes.get(name) ?? makeOutbox(owner, roomId, deliver);
  outboxes.set(name, outbox);
  return outbox;
}
