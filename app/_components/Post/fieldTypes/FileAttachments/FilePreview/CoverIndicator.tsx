/*
 * Puts a badge over the corner of a preview if the file is the post's cover.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';

export function CoverIndicator({ isCover = false }: { isCover?: boolean }) {
  return isCover ? <StyledBadge>Current cover image</StyledBadge> : null;
}

/**
 * Needs a positioned parent, and lets clicks through to the preview below.
 */
const StyledBadge = styled(T6)`
  position: absolute;
  right: 0;
  bottom: 0;
  display: flex;
  align-items: center;
  height: 2.5rem;
  padding: 0 0.75rem;
  background: rgba(0, 0, 0, 0.65);
  color: white;
  pointer-events: none;
`;
