/*
 * Puts the member administration panels into one tabbed page under a shared header. Four tabs show
 * a panel, while the invite tab has none and opens the right drawer instead. The open tab is not
 * tracked here but left to ScrollAdjustableTabHeader.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import type { PhraseId } from '__generated__/phrases';
import { Icon } from 'app/_components/Icon';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { RightDrawerType, useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { ExternalSync } from './ExternalSync';
import { GroupMapping } from './GroupMapping';
import { InboundBlacklist } from './InboundBlacklist';
import { MemberDetails } from './MemberDetails';

/** Creates a tab without its own URL: a click only selects it. */
const panel = (id: string, label: PhraseId, component: ReactNode) => ({
  id,
  label: <Translate id={label} />,
  component,
  // Does nothing on purpose; a tab with an action of its own replaces it.
  onClick: () => undefined,
});

/** The page where administrators manage the organization's members. */
export function MemberManagementView() {
  // Calling toggleRightDrawer does not open the drawer yet. It runs during rendering, and the
  // function it returns becomes the click handler of the invite tab.
  const { toggleRightDrawer } = useAppDrawers();
  // In the invite tab, onClick has to follow the spread, or the empty handler from panel would
  // win.
  const tabs = [
    panel('member-details', 'member_details', <MemberDetails />),
    panel('group-mapping', 'group_mapping', <GroupMapping />),
    panel('external-sync', 'external_sync', <ExternalSync />),
    panel('inbound-blacklist', 'inbound_blacklist', <InboundBlacklist />),
    {
      ...panel('invite', 'invite', null),
      onClick: toggleRightDrawer({ open: true, type: RightDrawerType.addUser }),
    },
  ];
  return <ScrollAdjustableTabHeader headerComponent={<Header />} tabs={tabs} />;
}

function Header() {
  return (
    <StyledHeader>
      <Icon icon={faUsers} />
      <StyledTitle as="h1">
        <Translate id="member_management" />
      </StyledTitle>
    </StyledHeader>
  );
}

const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  padding: 0.5rem;
`;

/**
 * Clears the default margin of the h1, so the title lines up with the icon.
 */
const StyledTitle = styled(T3)`
  margin: 0;
`;
