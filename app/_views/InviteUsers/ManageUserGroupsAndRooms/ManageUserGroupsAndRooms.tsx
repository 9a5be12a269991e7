/*
 * Offers a rooms tab and a groups tab, each with a badge that counts the current selection. The
 * pickers write to the invite context and the badges read from it, so a count follows each choice
 * without any direct link between them.
 */
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { useInviteUsersContext } from 'app/_views/InviteUsers/InviteUsersContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { InviteGroups } from './InviteGroups';
import { InviteRooms } from './InviteRooms';

/** Selects the rooms and groups that all invited people join. */
export function ManageUserGroupsAndRooms() {
  const { hasValidEmails, rooms, groups } = useInviteUsersContext();
  // Must stay below the hook call, as hooks have to run on each render. Hiding the section leaves
  // the chosen rooms and groups in the context, so they are back once an address is valid again.
  if (!hasValidEmails) return null;
  return (
    <StyledSection>
      <StyledHeading as="h3">
        <Translate id="invite_add_to" />
      </StyledHeading>
      <ToggleContentView
        toggles={[
          { id: 'rooms', label: 'Rooms', badgeText: rooms.length, component: <InviteRooms /> },
          { id: 'groups', label: 'Groups', badgeText: groups.length, component: <InviteGroups /> },
        ]}
      />
    </StyledSection>
  );
}

const StyledSection = styled.section`
  [role='tabpanel'] {
    padding-top: 0.5rem;
  }
`;

const StyledHeading = styled(T4)`
  margin: 0.5rem 0;
`;
