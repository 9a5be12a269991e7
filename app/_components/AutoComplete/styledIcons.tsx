/*
 * Holds the icons of the pickers as ready elements that share one color and size, the color being
 * taken from the theme on rendering.
 */
import { faArrowsRotate } from '@fortawesome/free-solid-svg-icons/faArrowsRotate';
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faLock } from '@fortawesome/free-solid-svg-icons/faLock';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';

const StyledGlyph = styled(Glyph)`
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 1.25rem;
`;

/**
 * These are elements, not components, so they are inserted as {CloseIcon} and take no props.
 */
export const CloseIcon = <StyledGlyph icon={faXmark} />;
export const PopupIcon = <StyledGlyph icon={faChevronDown} />;
export const LockIcon = <StyledGlyph icon={faLock} />;
export const ChangeIcon = <StyledGlyph icon={faArrowsRotate} />;
