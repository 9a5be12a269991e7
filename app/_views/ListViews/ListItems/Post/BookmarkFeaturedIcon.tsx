import { faBookmark } from '@fortawesome/free-solid-svg-icons/faBookmark';
import { faStar } from '@fortawesome/free-solid-svg-icons/faStar';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';

interface BookmarkFeaturedIconProps {
  bookmarked?: boolean | null;
  featured?: boolean | null;
  selected?: boolean;
}

/** A bookmark, a star, or a star on a bookmark, in the row's upper corner. */
export function BookmarkFeaturedIcon({ bookmarked, featured, selected = false }: BookmarkFeaturedIconProps) {
  if (!bookmarked && !featured) return null;
  return (
    <StyledCorner selected={selected}>
      <Glyph icon={bookmarked ? faBookmark : faStar} />
      {bookmarked && featured && <StyledStar icon={faStar} />}
    </StyledCorner>
  );
}

const StyledCorner = styled('div', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected: boolean;
}>`
  position: absolute;
  top: 0;
  right: 0;
  display: grid;
  place-items: center;
  width: 2.5rem;
  height: 2.5rem;
  font-size: 1.25rem;
  color: ${({ theme, selected }) => (selected ? theme.color.derivedSecondaryText : theme.color.accentText)};
  --star-color: ${({ theme, selected }) => (selected ? theme.color.primary : 'white')};
  svg {
    grid-area: 1 / 1;
  }
`;

const StyledStar = styled(Glyph)`
  margin-bottom: 0.25rem;
  font-size: 0.5rem;
  color: var(--star-color);
`;
