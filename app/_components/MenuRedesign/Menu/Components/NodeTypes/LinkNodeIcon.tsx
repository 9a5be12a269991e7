/*
 * Chooses between a named icon and a cropped image, then lays an online dot and an unread badge
 * over it. A named icon takes precedence over an image, and the image has the icon element as its
 * fallback. The box reserves its width, so labels line up whatever is drawn inside.
 */
import { faComments } from '@fortawesome/free-regular-svg-icons/faComments';
import { Picture } from 'app/_components/elements/Picture';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { StyledIcon } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledLinkComponents';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import styled from 'app/theme/styled';
import { T7 } from 'app/theme/typography';
import { OnlineStatusIndicator } from './OnlineStatusIndicator';

interface LinkNodeIconProps {
  /**
   * Needed only for the online dot, which is left out without it.
   */
  id?: number | string;
  iconName?: string | null;
  iconUrl?: string | null;
  formType?: string;
  isExpanded?: boolean;
  /** 0 shows no badge. */
  unreadCount?: number | string;
  showOnlineStatus?: boolean;
}

/** The icon of a room or link in the menu, or its image. */
export function LinkNodeIcon({
  id,
  iconName,
  iconUrl,
  formType,
  isExpanded = false,
  unreadCount = 0,
  showOnlineStatus = false,
}: LinkNodeIconProps) {
  // Three outcomes matter here: an icon is drawn as it is, null is replaced by the chat bubbles,
  // and undefined draws no icon. In the last two cases an available picture is shown instead.
  const icon = useNamedIcon(iconName);
  // Requested at 30, a little larger than either size at which it is drawn.
  const picture = useImageCrop({ src: iconUrl, size: 30 });
  // Sets the picture's width and height and the minimum width of the box: 22 pixels in the
  // expanded menu and 25 in the collapsed one.
  const size = isExpanded ? 22 : 25;
  const iconElement = icon !== undefined && <StyledIcon icon={icon ?? faComments} isexpanded={isExpanded} />;
  return (
    <StyledIconBox style={{ minWidth: size }}>
      {picture && !icon ? (
        <StyledPicture src={picture} fallback={iconElement} width={size} height={size} />
      ) : (
        iconElement
      )}
      {icon && showOnlineStatus && id !== undefined && formType === 'chat' && (
        <OnlineStatusIndicator id={id} formType={formType} />
      )}
      {unreadCount !== 0 && (
        <StyledBadge aria-hidden="true">
          <ShowHideWrapper id="unread-post-bubble">
            <StyledCount>{unreadCount}</StyledCount>
          </ShowHideWrapper>
        </StyledBadge>
      )}
    </StyledIconBox>
  );
}

/**
 * The positioned ancestor of the badge and the online dot, whose offsets are measured from its
 * edges.
 */
const StyledIconBox = styled.span`
  position: relative;
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  height: 1.5rem;
`;

const StyledPicture = styled(Picture)`
  border-radius: 50%;
  object-fit: cover;
`;

const StyledBadge = styled.span`
  position: absolute;
  top: -0.375rem;
  /* Grows away from the label. */
  right: -0.375rem;
`;

/**
 * The minimum width equals twice the corner radius, so a single digit sits in a round badge and
 * longer counts stretch it into a pill.
 */
const StyledCount = styled(T7)`
  display: block;
  box-sizing: border-box;
  min-width: 1rem;
  padding: 0 0.25rem;
  border-radius: 0.5rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  text-align: center;
`;
