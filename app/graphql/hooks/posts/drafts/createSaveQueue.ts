import { createListeners } from 'app/_helpers/createListeners';
import { isEqual } from 'es-toolkit';

const FIRST_RETRY_DELAY = 4000;
const MAX_RETRY_DELAY = 60_000;
const MAX_REJECTIONS = 3;

interface SaveStatus {
  isSaving: boolean;
  /** The error of the last save. */
  error?: Error;
  /** The server keeps rejecting this text, so only a changed text is sent again. */
  isRejected: boolean;
  /** Whether some input isn't on the server yet. */
  hasUnsaved: boolean;
}

interface Options<Input, Saved> {
  /** Called before each save. Resolves to a function that merges changes made elsewhere into the input. */
  checkForChanges?: (input: Input) => Promise<(newest: Input) => Input>;
  /** Rejects if the save failed. */
  send: (input: Input) => Promise<Saved>;
  /** Merges the response to a save into what was typed in the meantime. */
  merge?: (unsaved: Input, saved: Saved, sent: Input) => Input;
  /** Called with the server's record after each save, when the sent input no longer counts as unsaved. */
  onSaved?: (saved: Saved, sent: Input) => void;
  /** Stores unsaved input on the device. Called with undefined when everything is saved. */
  store: (unsaved: Input | undefined) => void;
  /** Whether there is enough input to create a draft. Until then it is only stored on the device. */
  isComplete?: (input: Input) => boolean;
  /** Whether two inputs have the same content. */
  isSame?: (one: Input, other: Input) => boolean;
  /** Whether the error is a rejection by the server, which is retried only a few times. */
  isRejection?: (error: Error) => boolean;
}

export type SaveQueue<Input> = ReturnType<typeof createSaveQueue<Input>>;

/**
 * Saves a text while it is being written: one save at a time, then the latest text. A failed save is retried until it
 * succeeds, a rejected one only a few times.
 */
export function createSaveQueue<Input, Saved = unknown>({
  checkForChanges = async () => (input) => input,
  send,
  merge = (unsaved) => unsaved,
  onSaved = () => undefined,
  store,
  isComplete = () => true,
  isSame = isEqual,
  isRejection = () => false,
}: Options<Input, Saved>) {
  let newest: Input | undefined;
  let lastSaved: Input | undefined;
  let running: Promise<void> | undefined;
  let nextRun: Promise<void> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isPaused = false;
  let failures = 0;
  let error: Error | undefined;
  let status: SaveStatus = { isSaving: false, isRejected: false, hasUnsaved: false };
  const listeners = createListeners();

  const notify = () => {
    const isRejected = error !== undefined && isRejection(error) && failures >= MAX_REJECTIONS;
    const next = { isSaving: running !== undefined, error, isRejected, hasUnsaved: newest !== undefined };
    if (isEqual(next, status)) return;
    status = next;
    listeners.notify();
  };

  const runIn = (delay: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => void run(), delay);
  };

  async function save(queued: Input) {
    try {
      const mergeChanges = await checkForChanges(queued);
      // Discarded during the check.
      if (newest === undefined) return;
      const sent = mergeChanges(newest);
      newest = sent;
      const saved = await send(sent);
      lastSaved = merge(sent, saved, sent);
      failures = 0;
      error = undefined;
      if (newest !== undefined) newest = isSame(newest, sent) ? undefined : merge(newest, saved, sent);
      store(newest);
      onSaved(saved, sent);
    } catch (failure) {
      // The failed request may have reached the server, so its state is unknown from here on.
      lastSaved = undefined;
      failures += 1;
      error = failure as Error;
    }
  }

  /** Sends the latest text after the save in flight. */
  async function run(isForced = false): Promise<void> {
    clearTimeout(timer);
    if (running !== undefined) {
      nextRun ??= running.then(() => {
        nextRun = undefined;
        return run(isForced);
      });
      return nextRun;
    }
    if (newest === undefined || !isComplete(newest) || (isPaused && !isForced)) return;
    running = save(newest).then(() => {
      running = undefined;
      notify();
      if (error && newest !== undefined && !isPaused && !status.isRejected)
        runIn(Math.min(FIRST_RETRY_DELAY * 2 ** (failures - 1), MAX_RETRY_DELAY));
    });
    notify();
    return running;
  }

  return {
    getStatus: () => status,
    /** The input that isn't on the server yet. */
    getUnsaved: () => newest,
    /**
     * Makes the next save send everything. Called when the draft is opened again, since another tab may have changed
     * it.
     */
    forgetLastSaved() {
      if (newest === undefined) lastSaved = undefined;
    },
    subscribe: listeners.subscribe,
    /** Queues the current text and sends it after `delay` milliseconds without a further change. */
    save(input: Input, delay: number) {
      // Some servers normalize the text. Comparing it with their record would send it again after each response.
      const known = newest ?? lastSaved;
      const isKnown = known !== undefined && isSame(input, known);
      if (isKnown && newest === undefined) return;
      newest = input;
      store(newest);
      if (isKnown) return;
      failures = 0;
      notify();
      if (!isPaused) runIn(delay);
    },
    /** Sends everything now, even while the queue is paused. Rejects if that fails. */
    async flush() {
      do {
        await run(true);
        if (error && newest !== undefined) throw error;
      } while (newest !== undefined && isComplete(newest));
    },
    /** Stops saving until `resume`. Resolves when the save in flight has finished. */
    async pause() {
      isPaused = true;
      clearTimeout(timer);
      await running;
    },
    resume() {
      isPaused = false;
      this.retry();
    },
    /** Retries immediately. */
    retry() {
      if (newest !== undefined && !isPaused) runIn(0);
    },
    /** Discards unsaved input. Resolves when the save in flight has finished. */
    async drop() {
      clearTimeout(timer);
      newest = undefined;
      lastSaved = undefined;
      store(undefined);
      notify();
      await running;
    },
  };
}
