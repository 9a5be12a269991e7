import { createContext, useContext } from 'react';

interface OnlinePresence {
  onlineUsersIds: readonly number[];
  /** Follows a member's coming and going from now on; asking again does nothing. */
  registerUser: (userId: number) => void;
  currentUser?: { id: number };
}

export const OnlinePresenceContext = createContext<OnlinePresence | undefined>(undefined);

/** Whether a member is online, and how to have that followed. */
export function useOnlinePresence(userId: number) {
  const presence = useContext(OnlinePresenceContext);
  if (!presence) throw new Error('useOnlinePresence needs the online-presence provider');
  const { onlineUsersIds, registerUser, currentUser } = presence;
  return {
    register: () => registerUser(userId),
    isOnline: userId === currentUser?.id || onlineUsersIds.includes(userId),
  };
}
