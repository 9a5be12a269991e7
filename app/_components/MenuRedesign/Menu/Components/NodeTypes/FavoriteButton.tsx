/*
 * Shows a filled star for a favorite and an outlined one otherwise, and leaves the change itself
 * to `onClick`. It is positioned absolutely, so the row around it has to be the positioned
 * ancestor.
 */
import { faStar as faStarOutline } from '@fortawesome/free-regular-svg-icons/faStar';
import { faStar } from '@fortawesome/free-solid-svg-icons/faStar';
import { Icon } from 'app/_components/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

interface FavoriteButtonProps {
  name: string;
  isFavorite: boolean;
  onClick: () => void;
}

/** Adds a link to the favorites or removes it. */
export function FavoriteButton({ name, isFavorite, onClick }: FavoriteButtonProps) {
  // The label describes what a click will do, not the current state, and includes the link's name
  // to tell the stars apart.
  const id = isFavorite ? 'remove_from_favorites' : 'add_to_favorites';
  const label = useTranslate({ id, extraProps: { name } });
  return (
    <StyledStar className="favoriteIcon">
      <Icon icon={isFavorite ? faStar : faStarOutline} label={label} onClick={onFirstClick(onClick)} />
    </StyledStar>
  );
}

/**
 * The doubled `&&` raises the specificity, so that these rules win over the icon's own styles.
 */
const StyledStar = styled.div`
  position: absolute;
  right: 0.5rem;
  && svg {
    height: 0.875em;
    opacity: 0.6;
  }
  &&:hover svg,
  &&:focus-within svg {
    opacity: 1;
  }
`;
