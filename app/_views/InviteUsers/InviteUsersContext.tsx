import type { AdminLevel } from '__generated__/globalTypes';
import { useAskBeforeUnload } from 'app/_helpers/hooks/useAskBeforeUnload';
import { useLatePrompt } from 'app/_helpers/router/leaveBlockers';
import { routes } from 'app/_helpers/router/routes';
import { uuid } from 'app/_helpers/uuid';
import { useConfirmClosing } from 'app/_views/AddPost/useConfirmClosing';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useState,
} from 'react';

/** A row of the drawer: a person to invite. */
export interface InviteUser {
  /** Identifies the row on this page. It isn't sent to the server. */
  id: string;
  /** As typed. */
  email: string;
  /** Whether this is a valid email address that doesn't belong to a member. */
  isValidEmail: boolean;
  /** Whether the server is checking if the email address belongs to a member. */
  isLookingUp: boolean;
  accountRole: AdminLevel;
  firstName?: string;
  lastName?: string;
  /** Whether the person becomes an owner of the rooms that are selected for all invited people. */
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
  if (!invitations) throw new Error('useInviteUsersContext needs the InviteUsersContextProvider');
  return invitations;
}

/** Holds the people to invite, and their rooms and groups. It is reset when the drawer closes. */
export function InviteUsersContextProvider({ children }: { children: ReactNode }) {
  const [users, setUsers] = useState<readonly InviteUser[]>(() => [defaultInviteUser()]);
  const [rooms, setRooms] = useState<readonly SearchEntity[]>([]);
  const [groups, setGroups] = useState<readonly SearchEntity[]>([]);
  const hasValidEmails = users.some(({ isValidEmail }) => isValidEmail);
  const hasInput = users.some(({ email }) => email !== '');
  useConfirmClosing(() => hasInput);
  useAskBeforeUnload(hasInput);
  const question = useTranslate({ id: 'unsaved_changes_label' });
  // The drawer stays open on every other page.
  useLatePrompt(question, (nextPath) => hasInput && nextPath === routes.logout);
  return (
    <InviteUsersContext value={{ users, setUsers, rooms, setRooms, groups, setGroups, hasValidEmails }}>
      {children}
    </InviteUsersContext>
  );
}
