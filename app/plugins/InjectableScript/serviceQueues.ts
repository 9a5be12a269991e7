export type Order = (...order: unknown[]) => void;

declare global {
  interface Window {
    Intercom?: Order;
    fbq?: Order;
    _fbq?: Order;
    dataLayer?: unknown[];
    Upscope?: Order;
  }
}

/** Queues calls to services whose scripts haven't loaded yet, each in the format that its script expects. */
export function openServiceQueues() {
  window.fbq ??= makePixelQueue();
  window._fbq ??= window.fbq;
  if (typeof window.Upscope !== 'function') window.Upscope = makeUpscopeQueue();
}

function makePixelQueue(): Order {
  const queue: unknown[] = [];
  const fbq = Object.assign(
    ((...order) => (fbq.callMethod ? fbq.callMethod(...order) : queue.push(order))) as Order,
    {
      queue,
      loaded: true,
      version: '2.0',
      push: undefined as Order | undefined,
      callMethod: undefined as Order | undefined,
    },
  );
  fbq.push = fbq;
  return fbq;
}

function makeUpscopeQueue(): Order {
  const q: unknown[] = [];
  return Object.assign(((...order) => void q.push(order)) as Order, { q });
}
