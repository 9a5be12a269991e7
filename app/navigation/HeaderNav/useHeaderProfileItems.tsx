/*
 * Builds the account menu's items from the user, the managers, the settings and the current login
 * state. Page items go through openPage, which navigates and closes the sidebar, while the
 * switching items start a mutation. Optional items are spread in as lists of zero or more entries,
 * so the array's order is the order of the rows. The loading and error states of both mutations
 * are merged, so that the menu can report them without knowing which one ran.
 */
import { faEnvelope } from '@fortawesome/free-regular-svg-icons/faEnvelope';
import { faAnglesLeft } from '@fortawesome/free-solid-svg-icons/faAnglesLeft';
import { faArrowRightFromBracket } from '@fortawesome/free-solid-svg-icons/faArrowRightFromBracket';
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { faClockRotateLeft } from '@fortawesome/free-solid-svg-icons/faClockRotateLeft';
import { faMoon } from '@fortawesome/free-solid-svg-icons/faMoon';
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { faSun } from '@fortawesome/free-solid-svg-icons/faSun';
import { type DropDownMenuItem, DropDownMenuItemType } from 'app/_components/Buttons/DropDownMenu';
import { type PicturedMember, UserAvatar } from 'app/_components/elements/UserAvatar';
import { isFullyOnRedesign, reload, setCookie } from 'app/_helpers/auth';
import { goTo } from 'app/_helpers/router/goTo';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSwitchBackUser } from 'app/graphql/hooks/user/mutations/useSwitchBackUser';
import { useSwitchUser } from 'app/graphql/hooks/user/mutations/useSwitchUser';
import { useIsLoggedInAs } from 'app/graphql/hooks/user/query/useIsLoggedInAs';
import { useManagers } from 'app/graphql/hooks/user/query/useManagers';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { isNative } from 'app/native/isNative';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { useDarkMode } from 'app/theme/DarkModeContext';
import styled from 'app/theme/styled';
import type { MouseEvent } from 'react';

/**
 * Used at two places in the list under opposite conditions, so its id occurs at most once.
 */
const SWITCH_CAPTION: DropDownMenuItem = {
  id: 'divider',
  type: DropDownMenuItemType.divider,
  label: <Translate id="switch_user" />,
};

const CLASSIC_DESIGN: DropDownMenuItem = {
  id: 'classicDesign',
  label: 'Switch to Classic',
  icon: faClockRotateLeft,
  iconInCircle: true,
  onClick: () => {
    // The cookie has to be set before the reload, so that the new page load already finds it.
    setCookie('redesign_active', 'false');
    reload();
  },
};

/** The items of the account menu. */
export function useHeaderProfileItems() {
  const { toggleSidebar, handleHeaderNavClickAction } = useAppDrawers();
  const { data: user } = useUser();
  const darkMode = useDarkModeItem();
  const { data: managers } = useManagers();
  const isLoggedInAs = useIsLoggedInAs();
  // The mutation function is taken out, and the rest object keeps its loading and error for the
  // return value. The same goes for the next line.
  const { switchBackUser, ...switchingBack } = useSwitchBackUser();
  const { lazySwitchUser, ...switching } = useSwitchUser();

  // Takes the path at render and the click later, so its result can be used directly as an
  // onClick. The navigation runs inside the callback given to handleHeaderNavClickAction.
  const openPage = (path: string) => (click: MouseEvent) =>
    handleHeaderNavClickAction(click, (event) => {
      goTo(path);
      toggleSidebar(false)(event);
    });

  const wayBack: DropDownMenuItem = {
    id: 'switchBack',
    label: <Translate id="switch_back" />,
    icon: faAnglesLeft,
    iconInCircle: true,
    // The result is dropped here. Progress and failure reach the menu through the hook's loading
    // and error.
    onClick: () => void switchBackUser(),
  };
  // Menu ids are strings, so the numeric id is converted for the row, while the mutation gets the
  // number itself.
  const toManager = (manager: PicturedMember & { id: number }): DropDownMenuItem => ({
    id: String(manager.id),
    label: manager.displayName,
    ...avatarOf(manager),
    onClick: () => void lazySwitchUser({ userId: manager.id }),
  });

  // For example, two managers and no switched login give the caption followed by both managers.
  // During a switched login the caption stands above the way back instead, and the managers follow
  // without a second caption. With neither, there is no caption at all.
  const items: DropDownMenuItem[] = [
    {
      id: 'myProfile',
      label: <Translate id="my_profile" />,
      ...avatarOf(user),
      onClick: openPage(pathTo(routes.profile, { userId: user?.id ?? '' })),
    },
    ...darkMode,
    {
      id: 'subscriptions',
      label: <Translate id="subscriptions" />,
      icon: faRss,
      iconInCircle: true,
      onClick: openPage(routes.subscribed),
    },
    {
      id: 'notifications',
      label: <Translate id="notifications" />,
      icon: faEnvelope,
      iconInCircle: true,
      onClick: openPage(routes.profileNotifications),
    },
    ...(isLoggedInAs ? [SWITCH_CAPTION, wayBack] : []),
    ...(isNative() || isFullyOnRedesign() ? [] : [CLASSIC_DESIGN]),
    ...(isLoggedInAs || managers.length === 0 ? [] : [SWITCH_CAPTION]),
    ...managers.map(toManager),
    {
      id: 'logout',
      label: <Translate id="logout" />,
      icon: faArrowRightFromBracket,
      iconInCircle: true,
      // Replaces the current history entry, so that Back from the logout page doesn't lead to the
      // page that was open. Unlike openPage, it doesn't go through handleHeaderNavClickAction.
      onClick: (event) => {
        goTo(routes.logout, { replace: true });
        toggleSidebar(false)(event);
      },
    },
  ];
  return {
    items,
    reloading: switchingBack.loading || switching.loading,
    error: switchingBack.error ?? switching.error,
  };
}

/**
 * Without a member, iconComponent is empty and the plain user icon is the only picture given. This
 * covers the time before the user has loaded.
 */
const avatarOf = (member?: PicturedMember | null) => ({
  icon: faCircleUser,
  iconComponent: member && (
    <StyledAvatarPlace>
      <UserAvatar user={member} size={26} />
    </StyledAvatarPlace>
  ),
});

/**
 * Returns a list with one item or none, so that the caller can spread it without a condition.
 */
function useDarkModeItem(): DropDownMenuItem[] {
  const { dark_mode_available } = useAppSettings();
  // Without a value from the context, the mode counts as light and the setter does nothing.
  const [isDark, setDark] = useDarkMode() ?? [false, () => undefined];
  // Comes after both hooks, since React needs the same hooks in the same order at every render.
  if (!dark_mode_available) return [];
  return [
    {
      id: 'darkMode',
      label: <Translate id={isDark ? 'switch_to_light_mode' : 'switch_to_dark_mode'} />,
      icon: isDark ? faSun : faMoon,
      iconInCircle: true,
      onClick: () => setDark(isDark ? 0 : 1),
    },
  ];
}

/** Has the width of the circles around the other rows' icons. */
const StyledAvatarPlace = styled.span`
  display: flex;
  justify-content: center;
  width: 1.75rem;
`;
