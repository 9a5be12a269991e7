import { faStar as faStarOutline } from '@fortawesome/free-regular-svg-icons/faStar';
import { faStar } from '@fortawesome/free-solid-svg-icons/faStar';
import { Icon } from 'app/_components/Icon';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { FAVORITES } from 'app/_components/MenuRedesign/Menu/Hooks/useMenuItemsCleaned';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useAddLinkToFavorites } from 'app/graphql/hooks/menu/mutations/useAddLinkToFavorites';
import { useRemoveLinkFromFavorites } from 'app/graphql/hooks/menu/mutations/useRemoveLinkFromFavorites';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { useSnackbar } from 'notistack';

interface FavoriteButtonProps {
  id: string;
  name: string;
  parent?: string;
}

/** Puts a link among the member's favourites, or back to where it came from. */
export function FavoriteButton({ id, name, parent }: FavoriteButtonProps) {
  const { itemsInFavorites } = useMenuContext();
  const { isMobile } = useFrameDrawers();
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const { addLink } = useAddLinkToFavorites({ id });
  const { removeLink } = useRemoveLinkFromFavorites({ id });
  const isFavorite = parent === FAVORITES || itemsInFavorites.includes(id);

  const toggle = async () => {
    try {
      await (isFavorite ? removeLink() : addLink());
      enqueueSnackbar(
        translate(isFavorite ? 'name_removed_from_favorites' : 'name_added_to_favorites', { name }),
      );
    } catch (error) {
      enqueueError((error as Error).message);
    }
  };

  return (
    <StyledStar className={isMobile ? undefined : 'favoriteIcon'}>
      <Icon
        icon={isFavorite ? faStar : faStarOutline}
        label={translate(isFavorite ? 'remove_from_favorites' : 'add_to_favorites', { name })}
        onClick={() => void toggle()}
      />
    </StyledStar>
  );
}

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
