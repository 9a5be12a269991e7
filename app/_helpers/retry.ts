import { findDeadEnd, isOfFile } from './missingFile';

/** Shown to the member instead of the browser's technical message for network errors. */
export const UNREACHABLE = 'The server can’t be reached. Please try again.';

/** Returns the message for the member. */
export const reasonOf = async (error: unknown) =>
  isOfFile(error) ? ((await findDeadEnd(error)) ?? UNREACHABLE) : (error as Error).message;

const FIRST_DELAY = 1000;
const MAX_DELAY = 30_000;

const waiting = new Set<() => void>();

/** Called when the network is back: pending retries start immediately. */
export function retryNow() {
  for (const endPause of [...waiting]) endPause();
}

/** Resolves when a failed request should be retried: after a growing delay, or as soon as the network is back. */
export function backoff(failures: number) {
  const pause = Math.min(FIRST_DELAY * 2 ** (failures - 1), MAX_DELAY) * (0.5 + Math.random() / 2);
  window.addEventListener('online', retryNow);
  return new Promise<void>((settle) => {
    const timer = window.setTimeout(endPause, pause);
    waiting.add(endPause);
    function endPause() {
      window.clearTimeout(timer);
      waiting.delete(endPause);
      settle();
    }
  });
}

/**
 * Retries until the attempt succeeds. The first failure is silent; `onFailure` is called with the second one. If the
 * page's version of the code is gone from the server, `onFailure` is called with the reason at once and there is no retry.
 */
export async function retryUntilSuccess<Value>(
  attempt: () => Promise<Value>,
  onFailure: (error: unknown, deadEnd?: string) => void = () => undefined,
): Promise<Value> {
  for (let failures = 1; ; failures += 1) {
    try {
      return await attempt();
    } catch (error) {
      const deadEnd = await findDeadEnd(error);
      if (deadEnd || failures === 2) onFailure(error, deadEnd);
      if (deadEnd) return new Promise(() => undefined);
      await backoff(failures);
    }
  }
}
