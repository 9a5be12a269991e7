import { isEqual } from 'es-toolkit';

const FIRST_RETRY = 4000;
const LONGEST_RETRY = 60_000;
const TRIES_AGAINST_A_REFUSAL = 3;

interface SaveStatus {
  isSaving: boolean;
  /** The error of the last save. */
  error?: Error;
  /** The server keeps rejecting this text, so only a changed text is sent again. */
  isRefused: boolean;
  /** Whether some input isn't on the server yet. */
  hasUnsaved: boolean;
}

interface Options<Input, Saved> {
  /** Rejects if the save failed. */
  send: (input: Input) => Promise<Saved>;
  /** Called with the server's record after each save, when the sent input no longer counts as unsaved. */
  onSaved?: (saved: Saved, sent: Input) => void;
  /** Stores unsaved input on the device. Called with undefined when everything is saved. */
  keep: (unsaved: Input | undefined) => void;
  /** Whether there is enough input to create a draft. Until then it is only kept on the device. */
  isComplete?: (input: Input) => boolean;
  /** Returns what has changed since the last save. Without it, every save sends everything. */
  leaveOutSaved?: (input: Input, lastSaved: Input) => Input;
  /** Whether the server has rejected the input, so that retrying is pointless. */
  isRefusal?: (error: Error) => boolean;
}

export type SaveQueue<Input> = ReturnType<typeof createSaveQueue<Input>>;

/**
 * Saves a text while it is being written: one save at a time, then the latest text. Failed saves are retried until
 * they succeed.
 */
export function createSaveQueue<Input, Saved = unknown>({
  send,
  onSaved = () => undefined,
  keep,
  isComplete = () => true,
  leaveOutSaved = (input) => input,
  isRefusal = () => false,
}: Options<Input, Saved>) {
  let newest: Input | undefined;
  let lastSaved: Input | undefined;
  let running: Promise<void> | undefined;
  let following: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isHeld = false;
  let failures = 0;
  let error: Error | undefined;
  let status: SaveStatus = { isSaving: false, isRefused: false, hasUnsaved: false };
  const listeners = new Set<() => void>();

  const tell = () => {
    const isRefused = error !== undefined && isRefusal(error) && failures >= TRIES_AGAINST_A_REFUSAL;
    const next = { isSaving: running !== undefined, error, isRefused, hasUnsaved: newest !== undefined };
    if (isEqual(next, status)) return;
    status = next;
    for (const listener of listeners) listener();
  };

  const unsaved = () =>
    newest !== undefined && lastSaved !== undefined ? leaveOutSaved(newest, lastSaved) : newest;

  const runIn = (delay: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => void run(), delay);
  };

  async function save(whole: Input) {
    try {
      const sent = unsaved() as Input;
      const saved = await send(sent);
      lastSaved = whole;
      failures = 0;
      error = undefined;
      if (newest === whole) newest = undefined;
      keep(unsaved());
      onSaved(saved, sent);
    } catch (failure) {
      // The failed request may have reached the server, so its state is unknown from here on.
      lastSaved = undefined;
      failures += 1;
      error = failure as Error;
    }
  }

  /** Sends the latest text after the save in flight. */
  async function run(isAsked = false): Promise<void> {
    clearTimeout(timer);
    if (running !== undefined) {
      following ??= running.then(() => {
        following = undefined;
        return run(isAsked);
      });
      return following;
    }
    if (newest === undefined || !isComplete(newest) || (isHeld && !isAsked)) return;
    running = save(newest).then(() => {
      running = undefined;
      tell();
      if (error && newest !== undefined && !isHeld && !status.isRefused)
        runIn(Math.min(FIRST_RETRY * 2 ** (failures - 1), LONGEST_RETRY));
    });
    tell();
    return running;
  }

  return {
    getStatus: () => status,
    /** The input that isn't on the server yet. */
    getUnsaved: unsaved,
    /** Called when the draft is opened again: another tab may have changed it since. */
    reopen() {
      if (newest === undefined) lastSaved = undefined;
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Queues the current text and sends it after `delay` milliseconds without a further change. */
    save(input: Input, delay: number) {
      // Some servers normalize the text. Comparing it with their record would send it again after each response.
      if (isEqual(input, newest ?? lastSaved)) return;
      newest = input;
      failures = 0;
      keep(unsaved());
      tell();
      if (!isHeld) runIn(delay);
    },
    /** Sends everything now, even while the queue is held. Rejects if that fails. */
    async flush() {
      do {
        await run(true);
        if (error && newest !== undefined) throw error;
      } while (newest !== undefined && isComplete(newest));
    },
    /** Pauses saving until `release`. Resolves when the save in flight has finished. */
    async hold() {
      isHeld = true;
      clearTimeout(timer);
      await running;
    },
    release() {
      isHeld = false;
      this.retry();
    },
    /** Retries immediately. */
    retry() {
      if (newest !== undefined && !isHeld) runIn(0);
    },
    /** Discards unsaved input. Resolves when the save in flight has finished. */
    async drop() {
      clearTimeout(timer);
      newest = undefined;
      lastSaved = undefined;
      keep(undefined);
      tell();
      await running;
    },
  };
}
