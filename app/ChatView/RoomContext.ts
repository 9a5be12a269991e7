import { createContext, useContext } from 'react';

interface RoomContextValue {
  /** The chat room on screen; null outside a chat. */
  roomId: number | null;
}

const RoomContext = createContext<RoomContextValue>({ roomId: null });

export const RoomContextProvider = RoomContext.Provider;
export const useRoomContext = () => useContext(RoomContext);
