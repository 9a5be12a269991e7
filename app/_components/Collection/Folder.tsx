/*
 * Renders a folder as a link to its room, with the folder's id handed to pathTo apart from the
 * route's parameters. The link fades and grows in when it mounts.
 */
import { css, keyframes } from '@emotion/react';
import { faFolder } from '@fortawesome/free-regular-svg-icons/faFolder';
import { Icon } from 'app/_components/Icon';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Link } from 'react-router';

interface FolderProps {
  roomId: number;
  folder: { id: number; name: string };
}

/** A link to the posts of a folder. */
export const Folder = ({ roomId, folder }: FolderProps) => (
  <StyledFolder to={pathTo(routes.room, { roomId }, { folder: folder.id })}>
    <Icon icon={faFolder} />
    <T6>{folder.name}</T6>
  </StyledFolder>
);

/**
 * Has no end state, so the animation runs toward the element's own styles, here full opacity and
 * size.
 */
const growIn = keyframes`
  from {
    opacity: 0;
    transform: scale(0.75);
  }
`;

/**
 * The entrance only plays for users who haven't asked for reduced motion. For others, the folder
 * appears at once.
 */
const StyledFolder = styled(Link)`
  display: flex;
  align-items: center;
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-decoration: none;
  ${innerFocusRing}
  ${({ theme }) =>
    hoverOnly(css`
      &:hover {
        color: ${theme.color.accentText};
      }
    `)}
  @media (prefers-reduced-motion: no-preference) {
    animation: ${growIn} 350ms;
  }
`;
