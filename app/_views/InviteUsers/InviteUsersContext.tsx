import type { AdminLevel } from '__generated__/globalTypes';
import { uuid } from 'app/_helpers/uuid';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useState,
} from 'react';

/** A row of the drawer: somebody who is to be invited. */
export interface InviteUser {
  /** Tells the row from the others, whatever happens to them; it isn't sent. */
  id: string;
  /** As typed. */
  email: string;
  /** It is an address, and belongs to no member. */
  isValidEmail: boolean;
  /** Whether it belongs to a member is being asked. */
  isLookingUp: boolean;
  accountRole: AdminLevel;
  firstName?: string;
  lastName?: string;
  /** Of the rooms that are chosen for all. */
  isRoomOwner?: boolean;
}

export const defaultInviteUser = (): InviteUser => ({
  id: uuid(),
  email: '',
  isValidEmail: false,
  isLookingUp: false,
  accountRole: 'none',
});

interface InviteUsersContextValue {
  users: readonly InviteUser[];
  setUsers: Dispatch<SetStateAction<readonly InviteUser[]>>;
  rooms: readonly SearchEntity[];
  setRooms: (rooms: readonly SearchEntity[]) => void;
  groups: readonly SearchEntity[];
  setGroups: (groups: readonly SearchEntity[]) => void;
  hasValidEmails: boolean;
}

const InviteUsersContext = createContext<InviteUsersContextValue | null>(null);

export function useInviteUsersContext() {
  const invitations = useContext(InviteUsersContext);
  if (!invitations) throw new Error('Invitations need the InviteUsersContextProvider');
  return invitations;
}

/** Whom the member is inviting, and into what. It ends with the drawer. */
export function InviteUsersContextProvider({ children }: { children: ReactNode }) {
  const [users, setUsers] = useState<readonly InviteUser[]>(() => [defaultInviteUser()]);
  const [rooms, setRooms] = useState<readonly SearchEntity[]>([]);
  const [groups, setGroups] = useState<readonly SearchEntity[]>([]);
  const hasValidEmails = users.some(({ isValidEmail }) => isValidEmail);
  return (
    <InviteUsersContext value={{ users, setUsers, rooms, setRooms, groups, setGroups, hasValidEmails }}>
      {children}
    </InviteUsersContext>
  );
}
