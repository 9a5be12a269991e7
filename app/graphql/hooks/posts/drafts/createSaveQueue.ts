import { isEqual } from 'es-toolkit';

const FIRST_RETRY = 4000;
const LONGEST_RETRY = 60_000;
const TRIES_AGAINST_A_REFUSAL = 3;

interface SaveStatus {
  isSaving: boolean;
  /** Why the last save failed. */
  error?: Error;
  /** The server keeps saying no, so only another text is tried again. */
  isRefused: boolean;
  /** Something is not on the server yet. */
  hasUnsaved: boolean;
}

interface Options<Input, Saved> {
  /** Rejects when the server did not take it. */
  send: (input: Input) => Promise<Saved>;
  /** Hears what the server made of what was sent, once that no longer counts as unsaved. */
  onSaved?: (saved: Saved, sent: Input) => void;
  /** Keeps on the device what is not on the server yet; undefined when all of it is. */
  keep: (unsaved: Input | undefined) => void;
  /** Whether there is enough to send; until then it is only kept. */
  isComplete?: (input: Input) => boolean;
  /** What the last save didn't hold yet. Without it every save holds everything. */
  leaveOutSaved?: (input: Input, lastSaved: Input) => Input;
  /** The server has answered and said no, so trying on and on is no use. */
  isRefusal?: (error: Error) => boolean;
}

export type SaveQueue<Input> = ReturnType<typeof createSaveQueue<Input>>;

/**
 * Saves one text that is being written: one save at a time, then the newest text. What failed is tried again until the
 * server has it.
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
      // It may have arrived all the same, so from here on nothing is known of what the server has.
      lastSaved = undefined;
      failures += 1;
      error = failure as Error;
    }
  }

  /** Sends the newest text, after the save that is on its way. */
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
    /** What is not on the server yet. */
    getUnsaved: unsaved,
    /** Whoever takes up a text anew may do so after another tab has changed it. */
    reopen() {
      if (newest === undefined) lastSaved = undefined;
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Takes the text as it is now, and sends it once it has stayed so for `delay` milliseconds. */
    save(input: Input, delay: number) {
      // A server that keeps something in another form would else be sent it again after each of its answers.
      if (isEqual(input, newest ?? lastSaved)) return;
      newest = input;
      failures = 0;
      keep(unsaved());
      tell();
      if (!isHeld) runIn(delay);
    },
    /** Sends everything now, also while the queue is held; rejects if that fails. */
    async flush() {
      do {
        await run(true);
        if (error && newest !== undefined) throw error;
      } while (newest !== undefined && isComplete(newest));
    },
    /** Begins no save until `release`; settles when the one on its way has ended. */
    async hold() {
      isHeld = true;
      clearTimeout(timer);
      await running;
    },
    release() {
      isHeld = false;
      this.retry();
    },
    /** Doesn't wait any longer for the next try. */
    retry() {
      if (newest !== undefined && !isHeld) runIn(0);
    },
    /** Forgets what is not saved yet; settles when the save on its way has ended. */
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
