import { findDeadEnd, isOfFile } from './missingFile';

/** Screens show an error's own words, and what a browser says about its network helps nobody. */
export const UNREACHABLE = 'The server can’t be reached. Please try again.';

/** What the member reads of a failure. */
export const reasonOf = async (error: unknown) =>
  isOfFile(error) ? ((await findDeadEnd(error)) ?? UNREACHABLE) : (error as Error).message;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

const waiting = new Set<() => void>();

/** The line is back: nothing that has failed waits any longer. */
export function tryNow() {
  for (const goOn of [...waiting]) goOn();
}

/** Settles when something that has failed is to be tried again: later and later, but at once when the line is back. */
export function nextTry(failures: number) {
  const pause = Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE) * (0.5 + Math.random() / 2);
  window.addEventListener('online', tryNow);
  return new Promise<void>((settle) => {
    const timer = window.setTimeout(goOn, pause);
    waiting.add(goOn);
    function goOn() {
      window.clearTimeout(timer);
      waiting.delete(goOn);
      settle();
    }
  });
}

/**
 * Tries until it succeeds. One failure by itself is not worth a word; of the second `tell` hears. Of code that this page
 * can't get any more it hears at once, with the reason, and nobody asks for that again.
 */
export async function keepTrying<Value>(
  attempt: () => Promise<Value>,
  tell: (error: unknown, deadEnd?: string) => void = () => undefined,
): Promise<Value> {
  for (let failures = 1; ; failures += 1) {
    try {
      return await attempt();
    } catch (error) {
      const deadEnd = await findDeadEnd(error);
      if (deadEnd || failures === 2) tell(error, deadEnd);
      if (deadEnd) return new Promise(() => undefined);
      await nextTry(failures);
    }
  }
}
