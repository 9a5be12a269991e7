/*
 * Lists the invited people from the shared invite context, one row each, and appends a blank row
 * on demand. Rows report edits and removals, which are applied here to the context by the id of
 * the row, so the button that sends the invitations reads the same list.
 */
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { Button } from 'app/_components/FormElements';
import {
  defaultInviteUser,
  type InviteUser,
  useInviteUsersContext,
} from 'app/_views/InviteUsers/InviteUsersContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { ExpandedInviteUser } from './ExpandedInviteUser';

/** A row for each email address. */
export function ManageInviteUsers() {
  const { users, setUsers } = useInviteUsersContext();
  // Works on the latest list, so a report that arrives late does not undo other edits, and one for
  // a removed row changes nothing. Only the edited row becomes a new object. SendInvitesButton
  // relies on this: after sending, it drops rows by identity and keeps those edited meanwhile.
  const change = (id: string, changes: Partial<InviteUser>) =>
    setUsers((previous) => previous.map((user) => (user.id === id ? { ...user, ...changes } : user)));
  // An email report without isLookingUp counts as finished, since the default false then clears
  // the flag that disables sending.
  return (
    <>
      <StyledHeading as="h3">
        <Translate id="enter_email_address" />
      </StyledHeading>
      {users.map((user) => (
        <ExpandedInviteUser
          key={user.id}
          inviteUser={user}
          onEmailChange={({ email, isValid, isLookingUp = false }) =>
            change(user.id, { email, isValidEmail: isValid, isLookingUp })
          }
          onChange={(changes) => change(user.id, changes)}
          onRemove={() => setUsers((previous) => previous.filter(({ id }) => id !== user.id))}
        />
      ))}
      <Button
        secondary
        padded
        text={<Translate id="add_more" />}
        rightIcon={faPlus}
        onClick={() => setUsers((previous) => [...previous, defaultInviteUser()])}
      />
    </>
  );
}

const StyledHeading = styled(T4)`
  margin: 0 0 0.5rem;
`;
