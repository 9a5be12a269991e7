/*
 * Builds the five tabs of an editable profile and lets the URL hash pick the one that is selected
 * at first. Each tab has its own route, made of the current path and query plus a hash, and the
 * hash is mapped back to a tab position on render. The member's name stays above the tabs, and
 * each settings component receives the same user object.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faBell } from '@fortawesome/free-solid-svg-icons/faBell';
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import { faHouse } from '@fortawesome/free-solid-svg-icons/faHouse';
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import type { PhraseId } from '__generated__/phrases';
import { Icon } from 'app/_components/Icon';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { useLocation } from 'react-router';
import { AccountSettings } from './AccountSettings';
import { HomefeedSettings } from './HomefeedSettings';
import { NotificationsSettings } from './NotificationsSettings';
import { ProfileDetails } from './ProfileDetails';
import { SubscriptionsSettings } from './SubscriptionsSettings';

/**
 * The numbers are positions in the tabs array below, counted from 0, so moving or inserting a tab
 * means changing them too. The hash of the first tab, #details, isn't listed because unknown
 * hashes lead to 0 anyway.
 */
const locationHash: Partial<Record<string, number>> = {
  '#homefeed': 1,
  '#notifications': 2,
  '#subscriptions': 3,
  '#settings': 4,
};

/** The profile page with its tabs for editors. The URL selects the tab. */
export function UserSettingsEditMode({ user }: { user: MemberProfile }) {
  const { pathname, search, hash } = useLocation();
  // Keeps the path and the query, so that the tab routes differ in nothing but the hash. At /a?b=1
  // the third tab gets /a?b=1#notifications.
  const routePrefix = `${pathname}${search}`;
  const tabs = [
    {
      id: 'user-profile',
      label: <TabIcon icon={faCircleUser} name="profile" />,
      component: <ProfileDetails user={user} />,
      route: `${routePrefix}#details`,
    },
    {
      id: 'homefeed-settings',
      label: <TabIcon icon={faHouse} name="homefeed_settings" />,
      component: <HomefeedSettings user={user} />,
      route: `${routePrefix}#homefeed`,
    },
    {
      id: 'notification-settings',
      label: <TabIcon icon={faBell} name="notification_settings" />,
      component: <NotificationsSettings user={user} />,
      route: `${routePrefix}#notifications`,
    },
    {
      id: 'subscription-settings',
      label: <TabIcon icon={faRss} name="sub_settings_header" />,
      component: <SubscriptionsSettings user={user} />,
      route: `${routePrefix}#subscriptions`,
    },
    {
      id: 'user-settings',
      label: <TabIcon icon={faGear} name="account_settings" />,
      component: <AccountSettings user={user} />,
      route: `${routePrefix}#settings`,
    },
  ];
  // The hash #subscriptions selects position 3, the fourth tab, while an empty or unknown hash
  // selects position 0, the profile.
  return (
    <StyledScreen>
      <StyledHeader>
        <Icon icon={faCircleUser} />
        <StyledName as="h1">{user.displayName}</StyledName>
      </StyledHeader>
      <StyledTabs>
        <ScrollAdjustableTabHeader tertiary defaultSelected={locationHash[hash] ?? 0} tabs={tabs} />
      </StyledTabs>
    </StyledScreen>
  );
}

/**
 * The tab has no visible text, so the translated phrase serves both as the name for screen readers
 * and as the tooltip.
 */
function TabIcon({ icon, name }: { icon: IconDefinition; name: PhraseId }) {
  const title = useTranslate({ id: name });
  return (
    <StyledTabIcon role="img" aria-label={title} title={title}>
      <Icon icon={icon} />
    </StyledTabIcon>
  );
}

const StyledScreen = styled.div`
  display: flex;
  flex-direction: column;
  height: 100%;
`;

const StyledHeader = styled.header`
  display: flex;
  align-items: center;
  padding: 0.5rem;
`;

/**
 * A flex item doesn't shrink below its content by default. The zero minimum width allows it, and
 * only then can a long name end in an ellipsis.
 */
const StyledName = styled(T3)`
  min-width: 0;
  margin: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

/**
 * Takes the height left under the header. The zero minimum height lets it become smaller than its
 * content instead of stretching the screen.
 */
const StyledTabs = styled.div`
  flex: 1;
  min-height: 0;
`;

const StyledTabIcon = styled.span`
  display: flex;
`;
