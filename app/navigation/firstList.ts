let notify: () => void;

/** Resolves once a list is on screen, when the network is free for preloading. */
export const firstList = new Promise<void>((resolve) => {
  notify = resolve;
});

export const resolveFirstList = () => notify();
