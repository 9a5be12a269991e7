/** A set of listeners that are notified together. */
export function createListeners() {
  const listeners = new Set<() => void>();
  return {
    /** Returns the unsubscribe function. */
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    notify() {
      // A copy, since a listener may add another.
      for (const listener of [...listeners]) listener();
    },
  };
}
