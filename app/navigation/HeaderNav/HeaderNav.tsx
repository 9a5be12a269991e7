/*
 * Lays out the fixed bar at the top of the window. On a phone its left side has just the menu
 * button, on a tablet the button and the app name, and otherwise just the name. The invite, post
 * and search buttons and the right logo appear while useHeaderVisibility marks their selectors as
 * shown. Clicks lead to the right drawer, the search page or the home page. When the wrapper
 * around the bar reports that it is ready, the bar's color is passed to the native status bar.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faUserPlus } from '@fortawesome/free-solid-svg-icons/faUserPlus';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { goTo } from 'app/_helpers/router/goTo';
import { routes } from 'app/_helpers/router/routes';
import { useTranslate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useNativeContext } from 'app/native/NativeContext';
import { RightDrawerType, useAppDrawers } from 'app/navigation/DrawerContext';
import styled from 'app/theme/styled';
import { type SyntheticEvent, useCallback, useRef } from 'react';
import { Link } from 'react-router';
import { HeaderAppNameIcon } from './HeaderAppNameIcon';
import { HeaderProfileIcon } from './HeaderProfileIcon';
import { IconContainer } from './IconContainer';
import { MobileNavMenu } from './MobileNavMenu';
import { StyledIcon } from './styledComponents';
import { useHeaderVisibility } from './useHeaderVisibility';

/** The header of every signed-in page. */
export function HeaderNav() {
  const { translate } = useTranslation();
  const { isMobile, isTablet, toggleRightDrawer } = useAppDrawers();
  const { isShown, rightLogo } = useHeaderVisibility();
  const bar = useRef<HTMLDivElement>(null);
  // The hook gets the ref and not the element, since the element doesn't exist during the first
  // render. The callback reads the ref when ShowHideWrapper calls it.
  const adoptColor = useStatusBarColor(bar);
  return (
    <StyledHeaderNav>
      <ShowHideWrapper id="nav-header" variant="inner" onReady={adoptColor}>
        <StyledBar ref={bar}>
          <StyledGroup>
            {(isMobile || isTablet) && <MobileNavMenu />}
            {!isMobile && <HeaderAppNameIcon />}
          </StyledGroup>
          <StyledActions>
            <HeaderProfileIcon />
            {isShown['#invitePplButton'] && (
              <ShowHideWrapper id="invite-people">
                <StyledIcon
                  icon={faUserPlus}
                  label={translate('invite_people')}
                  onClick={toggleRightDrawer({ type: RightDrawerType.addUser })}
                />
              </ShowHideWrapper>
            )}
            {isShown['#headerNewPost'] && (
              <IconContainer>
                <StyledIcon
                  icon={faPlus}
                  label={translate('new_post')}
                  onClick={toggleRightDrawer({ type: RightDrawerType.addPost })}
                />
              </IconContainer>
            )}
            {isShown['#searchIcon'] && (
              <ShowHideWrapper id="nav-search">
                <SearchButton />
              </ShowHideWrapper>
            )}
            {isShown['#rightLogo'] && (
              // biome-ignore lint/security/noDangerouslySetInnerHtml: `useHeaderVisibility` has sanitized it
              <Link to={routes.home} dangerouslySetInnerHTML={{ __html: rightLogo }} />
            )}
          </StyledActions>
        </StyledBar>
      </ShowHideWrapper>
    </StyledHeaderNav>
  );
}

/**
 * Passes openSearch on to handleHeaderNavClickAction instead of calling it, as the other header
 * actions that leave the page do.
 */
function SearchButton() {
  const label = useTranslate({ id: 'search' });
  const { toggleSidebar, handleHeaderNavClickAction } = useAppDrawers();
  const openSearch = (event: SyntheticEvent) => {
    // toggleSidebar returns an event handler, hence the second call with the event.
    toggleSidebar(false)(event);
    goTo(routes.search);
  };
  return (
    <StyledIcon
      icon={faMagnifyingGlass}
      label={label}
      onClick={(click) => handleHeaderNavClickAction(click, openSearch)}
    />
  );
}

/** Once the header has a custom style, the phone's status bar uses its color. */
function useStatusBarColor(bar: React.RefObject<HTMLElement | null>) {
  const { updateNativeStatusBar } = useNativeContext();
  const isDone = useRef(false);
  return useCallback(() => {
    // Later calls stop here, so the status bar is set once per mounted header. A call before the
    // bar is mounted also stops, but leaves the flag unset, so that a later call can still do the
    // work.
    if (isDone.current || !bar.current) return;
    isDone.current = true;
    // Reads the computed style instead of the theme's color, so that a background from custom CSS
    // counts too.
    updateNativeStatusBar({ color: window.getComputedStyle(bar.current).backgroundColor });
  }, [bar, updateNativeStatusBar]);
}

/**
 * The header is out of the page's flow, so the content has to leave room for it. MainContainer
 * does so by using the same headerHeight as its top.
 */
const StyledHeaderNav = styled.header`
  position: fixed;
  top: 0;
  left: 0;
  right: 0;
  z-index: 1250;
  height: ${({ theme }) => theme.dimensions.headerHeight};
`;

const StyledBar = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: 100%;
  height: ${({ theme }) => theme.dimensions.headerHeight};
  padding-right: 0.5rem;
  background: ${({ theme }) => theme.color.primary};
  box-shadow: ${({ theme }) => theme.shadow.dark};
  color: ${({ theme }) => theme.color.primaryText};
`;

/**
 * With min-width 0 the group can become narrower than its content, which lets a long app name be
 * cut off.
 */
const StyledGroup = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
  height: 100%;
`;

/**
 * Keeps its natural width, so that any lack of room is taken from the left group and no action is
 * squeezed.
 */
const StyledActions = styled(StyledGroup)`
  flex: none;
`;
