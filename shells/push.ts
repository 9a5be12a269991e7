/*
 * Simulates push notifications: the app registers listeners through plugin, and notify passes a
 * notice straight to those for "notification".
 */
import type { HybridShell, PushHandle, PushNotificationData } from '../app/native/shell';

type Listener = (event: never) => void;

/** A push service with one device, which receives notifications at once. */
export function makePush(log: (call: string) => void) {
  const listeners: [event: string, listener: Listener][] = [];
  const emit = (event: string, data: unknown) => {
    for (const [name, listener] of listeners) if (name === event) listener(data as never);
  };
  const handle: PushHandle = {
    on: (event: string, listener: Listener) => {
      listeners.push([event, listener]);
      // The delay lets the calling code finish first, so listeners that it adds right after this
      // one are in place.
      if (event === 'registration') setTimeout(() => listener({ registrationId: 'stand-in-token' } as never));
    },
    setApplicationIconBadgeNumber: async (count) => log(`badge ${count}`),
  };
  const plugin: HybridShell['push'] = {
    init: () => {
      // Drops earlier listeners, so that initializing again doesn't handle notices twice.
      listeners.length = 0;
      return handle;
    },
  };
  return { plugin, notify: (notice: PushNotificationData) => emit('notification', notice) };
}
