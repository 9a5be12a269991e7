/*
 * Renders one row of the menu as a real anchor with an icon, a label and an unread count, plus a
 * star for favorites. The item supplies the address and icon, the notifications context supplies
 * the count by item id, and the drawer state decides the layout. The star is a sibling of the
 * anchor, so clicking it isn't a click on the link.
 */
import type { ToggleFavorite } from 'app/_components/MenuRedesign/Menu/Hooks/useToggleFavorite';
import {
  StyledContainer,
  StyledInnerContainer,
  StyledLabel,
} from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import { StyledBackground } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import { FavoriteButton } from './FavoriteButton';
import { LinkNodeIcon } from './LinkNodeIcon';

interface LinkNodeProps {
  item: MenuTreeItem;
  isSelected: boolean;
  isFavorite: boolean;
  /**
   * Gets `isFavorite` as it was before the click, together with the item's id and name.
   */
  toggleFavorite: ToggleFavorite;
}

/** A link to a room or another page, with its unread count. */
export function LinkNode({ item, isSelected, isFavorite, toggleFavorite }: LinkNodeProps) {
  // A missing or empty `href` leads to the start page. The name also serves as the link's tooltip,
  // which helps where the label is cut off or hidden.
  const { id, href, value = '', iconName, iconUrl, linkFormType } = item;
  const { isExpanded, isMenuConditionalStyleVisible } = useAppDrawers();
  // Used twice: `LinkNodeIcon` draws it as a badge that is hidden from screen readers, and the
  // hidden text below announces it. Without that text, the count would be purely visual.
  const { unreadCount } = useUnreadNotificationCounts(id);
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
          {unreadCount !== 0 && (
            <StyledHidden>
              <Translate id="count_unread" extraProps={{ count: unreadCount }} />
            </StyledHidden>
          )}
        </StyledInnerContainer>
      </StyledLink>
      {isMenuConditionalStyleVisible && (
        <FavoriteButton
          name={value}
          isFavorite={isFavorite}
          onClick={() => toggleFavorite({ id, name: value, isFavorite })}
        />
      )}
    </StyledContainer>
  );
}

const StyledHidden = styled.span`
  ${visuallyHidden}
`;

/**
 * Keeps the styles of `StyledBackground` but renders an anchor, so that the row has a native
 * `href`.
 */
const StyledLink = StyledBackground.withComponent('a');
