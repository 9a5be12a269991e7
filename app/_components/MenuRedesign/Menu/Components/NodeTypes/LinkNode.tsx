import {
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import { StyledBackground } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import { FavoriteButton } from './FavoriteButton';
import { LinkNodeIcon } from './LinkNodeIcon';

interface LinkNodeProps {
  item: MenuTreeItem;
  /** The category around it. */
  parent?: string;
  isSelected: boolean;
}

/** A way to a room or another page, with what is new there. */
export function LinkNode({ item, parent, isSelected }: LinkNodeProps) {
  const { id, href, value = '', iconName, iconUrl, linkFormType } = item;
  const { isExpanded, isMenuConditionalStyleVisible } = useFrameDrawers();
  const { unreadCount } = useUnreadNotificationCounts(id);
  const isWide = isMenuConditionalStyleVisible;
  return (
    <StyledContainer>
      <StyledLink
        href={href || '/'}
        selected={isSelected}
        title={value}
        aria-current={isSelected ? 'page' : undefined}
      >
        <StyledInnerContainer>
          <LinkNodeIcon
            id={id}
            isExpanded={isExpanded}
            iconName={iconName}
            iconUrl={iconUrl}
            formType={linkFormType}
            unreadCount={unreadCount}
            showOnlineStatus
          />
          <StyledLabel isexpanded={isExpanded}>{value}</StyledLabel>
        </StyledInnerContainer>
      </StyledLink>
      {isWide && <FavoriteButton id={id} name={value} parent={parent} />}
    </StyledContainer>
  );
}

const StyledLink = StyledBackground.withComponent('a');
