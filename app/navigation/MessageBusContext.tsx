/*
 * Passes one message at a time through a context. Sending stores it in state, which renders the
 * readers again, and a timer then sets it back to null.
 */
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';
import type { RightDrawerRequest } from './DrawerContext';

const RESET_DELAY = 10;

export enum BusMessageType {
  openDrawer = 'openDrawer',
}

interface BusMessage {
  type: BusMessageType;
  params: RightDrawerRequest;
}

interface MessageBus {
  /** The current message. It is cleared after a moment. */
  message: BusMessage | null;
  sendBusMessage: (message: BusMessage) => void;
}

const MessageBusContext = createContext<MessageBus>({ message: null, sendBusMessage: () => undefined });

export const useMessageBus = () => useContext(MessageBusContext);

/** Lets dialogs, which render outside the app shell, send it a message. */
export function MessageBusContextProvider({ children }: { children: ReactNode }) {
  const [message, setMessage] = useState<BusMessage | null>(null);
  const sendBusMessage = useCallback((next: BusMessage) => {
    setMessage(next);
    // Without the delay, React would batch both updates and readers would see null only. The reset
    // keeps a reader that mounts later from acting on an old message.
    window.setTimeout(() => setMessage(null), RESET_DELAY);
  }, []);
  const value = useMemo(() => ({ message, sendBusMessage }), [message, sendBusMessage]);
  return <MessageBusContext value={value}>{children}</MessageBusContext>;
}
