/*
 * Draws a member's picture as a round button that opens their profile page. The caller passes in
 * both the member and the list of online members, and the online mark is worked out from the two
 * on each render.
 */
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import { useNavigate } from 'react-router';
import { ProfileIcon as Picture } from './NewProfileIcon';

interface ProfileIconProps {
  userInfo: { user_id: number; user_avatar_src?: string; display_user_name?: string };
  /** The online members in the legacy store. */
  onlineMembers: { members: readonly { user_id: number }[] };
  /**
   * Replaces the default class instead of adding to it.
   */
  className?: string;
}

/** @deprecated A member's picture on the legacy screens, which links to their profile. */
export default function ProfileIcon({
  userInfo,
  onlineMembers,
  className = 'messageMemberIcon',
}: ProfileIconProps) {
  const navigate = useNavigate();
  const { user_id, user_avatar_src, display_user_name } = userInfo;
  // The member counts as online if an entry of the list has the same id, so an empty list shows
  // them as offline.
  return (
    <StyledButton
      type="button"
      className={className}
      onClick={() => void navigate(pathTo(routes.profile, { userId: user_id }))}
    >
      <Picture
        showOnlineStatus
        user={{ avatarSrc: user_avatar_src, displayName: display_user_name }}
        isOnline={onlineMembers.members.some((member) => member.user_id === user_id)}
      />
      <StyledName>{display_user_name}</StyledName>
    </StyledButton>
  );
}

/**
 * Gives the button a text that screen readers can announce, without showing it.
 */
const StyledName = styled.span`
  ${visuallyHidden}
`;

const StyledButton = styled.button`
  ${bareButton}
  border-radius: 50%;
  ${focusRing}
`;
