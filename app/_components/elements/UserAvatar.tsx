import { css } from '@emotion/react';
import { getContrastRatio } from '@mui/material/styles';
import { sizedPicture } from 'app/_helpers/sizedPicture';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';

/** The fields of a member that the picture needs. */
export interface PicturedMember {
  avatarSrc?: string | null;
  displayName?: string | null;
  alias?: string | null;
}

interface UserAvatarProps {
  user: PicturedMember;
  /** Width and height in pixels. */
  size?: number;
  crop?: boolean;
  /** Adds a margin before the name. */
  labelMargin?: boolean;
}

/** A member's picture, or their initials on a color. Hidden from screen readers, since the name is beside it. */
export function UserAvatar({ user, size = 38, crop = true, labelMargin = false }: UserAvatarProps) {
  const { indexedBackgrounds } = useTheme().color;
  if (user.avatarSrc) {
    const src = sizedPicture(user.avatarSrc, { width: 2 * size, height: 2 * size, crop });
    return (
      <StyledPictureBox size={size} labelMargin={labelMargin}>
        <StyledPicture
          key={src}
          src={src}
          title={user.displayName ?? undefined}
          alt=""
          // So that the images don't delay the page.
          loading="lazy"
          width={size}
          height={size}
          onError={({ currentTarget }) => {
            // Shows the plain circle instead of the browser's broken-image icon.
            currentTarget.style.visibility = 'hidden';
          }}
        />
      </StyledPictureBox>
    );
  }
  const initials = initialsOf(user);
  const background = indexedBackgrounds[colorIndexOf(initials)] ?? 'white';
  return (
    <StyledInitials
      size={size}
      labelMargin={labelMargin}
      style={{ background, color: textOn(background) }}
      aria-hidden="true"
    >
      {initials}
    </StyledInitials>
  );
}

function initialsOf({ displayName, alias }: PicturedMember) {
  if (displayName && typeof displayName !== 'string') return 'U';
  // Splits by code points, since half an emoji would be shown as a question mark.
  const firstCharacter = (text: string) => [...text][0] ?? '';
  if (displayName) return displayName.split(' ').map(firstCharacter).join('');
  return firstCharacter(alias ?? '');
}

const textOn = (background: string) => (getContrastRatio('#fff', background) >= 4.5 ? 'white' : 'black');

const colorIndexOf = (initials: string) => (initials ? initials.charCodeAt(0) % 12 : 1);

interface BoxProps {
  size: number;
  labelMargin: boolean;
}

const ownProps = { shouldForwardProp: (name: string) => name !== 'size' && name !== 'labelMargin' };

const box = ({ size, labelMargin }: BoxProps) => css`
  flex: none;
  width: ${size}px;
  height: ${size}px;
  margin-inline-end: ${labelMargin ? '0.5rem' : 0};
`;

const StyledPictureBox = styled('div', ownProps)<BoxProps>`
  ${box}
  border-radius: 50%;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

const StyledPicture = styled.img`
  display: block;
  border-radius: 50%;
  object-fit: cover;
`;

// If there are too many initials, the rest wraps to a hidden line.
const StyledInitials = styled('div', ownProps)<BoxProps>`
  ${box}
  box-sizing: border-box;
  padding: 0 ${({ size }) => size / 16}px;
  overflow: hidden;
  border-radius: 50%;
  font-size: ${({ size }) => size / 2.5}px;
  line-height: ${({ size }) => size}px;
  text-align: center;
  text-transform: uppercase;
  word-break: break-all;
  user-select: none;
`;
