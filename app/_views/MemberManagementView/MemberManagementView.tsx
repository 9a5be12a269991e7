import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { Icon } from 'app/_components/Icon';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { RightDrawerType, useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { ExternalSync } from './ExternalSync';
import { GroupMapping } from './GroupMapping';
import { InboundBlacklist } from './InboundBlacklist';
import { MemberDetails } from './MemberDetails';

/** These tabs have no addresses, so they only select their panels. */
const stayHere = () => undefined;

/** Where administrators look after the organisation's members as a whole. */
export function MemberManagementView() {
  const { toggleRightDrawer } = useFrameDrawers();
  const tabs = [
    {
      id: 'member-details',
      label: <Translate id="member_details" />,
      component: <MemberDetails />,
      onClick: stayHere,
    },
    {
      id: 'group-mapping',
      label: <Translate id="group_mapping" />,
      component: <GroupMapping />,
      onClick: stayHere,
    },
    {
      id: 'external-sync',
      label: <Translate id="external_sync" />,
      component: <ExternalSync />,
      onClick: stayHere,
    },
    {
      id: 'inbound-blacklist',
      label: <Translate id="inbound_blacklist" />,
      component: <InboundBlacklist />,
      onClick: stayHere,
    },
    {
      id: 'invite',
      label: <Translate id="invite" />,
      component: null,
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

const StyledTitle = styled(T3)`
  margin: 0;
`;
