import { afterPaint } from 'app/_helpers/afterPaint';
import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { createListeners } from 'app/_helpers/createListeners';
import { uuid } from 'app/_helpers/uuid';
import { removeStoredDraft, type StoredDraft, storeDraft } from 'app/graphql/hooks/posts/drafts/storedDrafts';
import type { ChatMessage } from './types';

/** What a member has written in a chat and the server hasn't confirmed. It is stored on the device until then. */
export interface Unsent {
  /** The text in the composer. */
  text: string;
  /** The sent messages, in order. */
  messages: readonly ChatMessage[];
}

export interface Delivery {
  message: ChatMessage;
  /** Whether the message was sent before, so that the server may already have it. */
  isRepeated: boolean;
  /** Whether the member who wrote it is still signed in. */
  isCurrent: () => boolean;
}

/** Resolves once the server has responded, to whether it has the message now. */
type Deliver = (delivery: Delivery) => Promise<boolean>;

export type Outbox = ReturnType<typeof makeOutbox>;

const NOTHING: Unsent = { text: '', messages: [] };

function makeOutbox(owner: string, roomId: number, deliver: Deliver) {
  const key = uuid();
  const { subscribe, notify } = createListeners();
  let unsent = NOTHING;
  let isSending = false;
  let isClosed = false;
  /** Inserts a text before the one in the open composer. */
  let composer: ((text: string) => void) | undefined;
  /** Messages that an earlier page may have sent. */
  const repeated = new Set<string>();

  const change = (changes: Partial<Unsent>) => {
    unsent = { ...unsent, ...changes };
    if (unsent.text || unsent.messages.length > 0) storeDraft({ key, owner, id: roomId, input: unsent });
    else removeStoredDraft(key);
    notify();
  };

  const removeMessages = (gone: readonly ChatMessage[]) =>
    change({ messages: unsent.messages.filter(({ uuid: id }) => !gone.some((other) => other.uuid === id)) });

  const returnText = (text: string) => {
    if (composer) composer(text);
    else change({ text: text + unsent.text });
  };

  /**
   * Sends one message after another, so that they arrive in order. Rejected messages return to the composer together,
   * in the same order.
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
      if (isTaken) removeMessages([message]);
      else refused.push(message);
    }
    isSending = false;
    if (refused.length === 0) return;
    returnText(refused.map(({ content }) => content).join(''));
    removeMessages(refused);
  };

  return {
    returnText,
    /** While a composer is open, it receives rejected messages directly. */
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
    subscribe,
    /** Sends the text in the composer. */
    send(message: ChatMessage) {
      change({ text: '', messages: [...unsent.messages, message] });
      afterPaint(() => void sendAll());
    },
    /** Continues with what a closed page has left unsent. */
    takeUp({ key: keptKey, input }: StoredDraft<Unsent>) {
      if (keptKey === key) return;
      for (const message of input.messages) repeated.add(message.uuid);
      if (input.text) returnText(input.text);
      change({ messages: [...input.messages, ...unsent.messages] });
      removeStoredDraft(keptKey);
      void sendAll();
    },
    /** Keeps unsent messages on the device for the member who wrote them. */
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

/** The outbox of a chat. It outlives the screen, so that a message sent just before leaving still arrives. */
export function outboxOf(owner: string, roomId: number, deliver: Deliver) {
  const name = `${owner} ${roomId}`;
  const outbox = outboxes.get(name) ?? makeOutbox(owner, roomId, deliver);
  outboxes.set(name, outbox);
  return outbox;
}
