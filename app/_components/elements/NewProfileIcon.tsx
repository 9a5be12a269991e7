import styled from 'app/theme/styled';
import type { HTMLAttributes } from 'react';
import { type PicturedMember, UserAvatar } from './UserAvatar';

export interface ProfileIconProps extends HTMLAttributes<HTMLDivElement> {
  user: PicturedMember;
  /** Width and height in pixels. */
  size?: number;
  showOnlineStatus?: boolean;
  isOnline?: boolean;
}

/** A member's picture, optionally with their online status. */
export function ProfileIcon({
  user,
  size = 40,
  showOnlineStatus = false,
  isOnline = false,
  ...rest
}: ProfileIconProps) {
  return (
    <StyledProfileIcon {...rest}>
      {showOnlineStatus && (
        <StyledPresenceDot
          role="img"
          aria-label={isOnline ? 'Online' : 'Offline'}
          size={size}
          isOnline={isOnline}
        />
      )}
      <UserAvatar user={user} size={size} />
    </StyledProfileIcon>
  );
}

const StyledProfileIcon = styled.div`
  position: relative;
  display: flex;
  flex: none;
  border-radius: 50%;
`;

const StyledPresenceDot = styled('span', {
  shouldForwardProp: (name) => name !== 'size' && name !== 'isOnline',
})<{ size: number; isOnline: boolean }>`
  position: absolute;
  top: ${({ size }) => 0.7 * size}px;
  left: ${({ size }) => 0.75 * size}px;
  z-index: 1;
  box-sizing: border-box;
  width: ${({ size }) => 0.24 * size}px;
  min-width: 0.5rem;
  height: ${({ size }) => 0.24 * size}px;
  min-height: 0.5rem;
  border: 1px solid white;
  border-radius: 50%;
  background: ${({ isOnline }) => (isOnline ? '#27c527' : '#a2a0a0')};
`;
