/*
 * Derives one flag from the drawer and split pane contexts and selects the button's icon, label
 * and action by it, so that the three can't disagree.
 */
import { faBars } from '@fortawesome/free-solid-svg-icons/faBars';
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons/faChevronLeft';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useLocation, useNavigate } from 'react-router';
import { IconContainer } from './IconContainer';
import { StyledIcon } from './styledComponents';

/** Opens the menu. On a phone that shows an item, returns to the list instead. */
export function MobileNavMenu() {
  const { isMobile, toggleSidebar, handleHeaderNavClickAction } = useAppDrawers();
  const { showDetails, setShowDetails, openedFromList } = useSplitPaneContext();
  const navigate = useNavigate();
  const { key } = useLocation();
  const isBack = isMobile && showDetails;
  const label = useTranslate({ id: isBack ? 'back' : 'menu' });
  const backToList = () => {
    // openedFromList holds a location key. If it equals the current key, the list is the previous
    // history entry, and going back returns to it. Otherwise a step back could lead to some other
    // page, so the details are just hidden and the location stays.
    if (openedFromList.current === key) void navigate(-1);
    else setShowDetails(false);
  };
  return (
    <IconContainer>
      <StyledIcon
        icon={isBack ? faChevronLeft : faBars}
        label={label}
        onClick={(click) =>
          handleHeaderNavClickAction(click, (event) => (isBack ? backToList() : toggleSidebar()(event)))
        }
      />
    </IconContainer>
  );
}
