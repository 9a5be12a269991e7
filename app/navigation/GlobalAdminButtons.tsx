/*
 * Shows icon buttons on large screens, depending on the username and the host name. Someone who is
 * signed in as support on localhost gets both groups. The support buttons switch the edit mode and
 * open the plug-in manager, while the developer buttons control whether the GraphQL cache is
 * persisted. A highlighted container marks a mode that is on.
 */
import { faBroom } from '@fortawesome/free-solid-svg-icons/faBroom';
import { faDatabase } from '@fortawesome/free-solid-svg-icons/faDatabase';
import { faPenToSquare } from '@fortawesome/free-solid-svg-icons/faPenToSquare';
import { faPlug } from '@fortawesome/free-solid-svg-icons/faPlug';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { routes } from 'app/_helpers/router/routes';
import { CONFIG } from 'app/config';
import { usePersistor } from 'app/graphql/client/PersistorContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useNavigate } from 'react-router';
import { useAppDrawers } from './DrawerContext';
import { ModeType, useEditThemeContext } from './EditThemeContext';
import {
  StyledIcon,
  StyledOuterContainer,
  StyledSelectedIconContainer,
  StyleIconContainer,
} from './HeaderNav/styledComponents';

/** Buttons for the support account and for developers. */
export function GlobalAdminButtons() {
  const { isMobile, isTablet } = useAppDrawers();
  // Only the member's name is lowercased, so the configured name has to be in lower case to match.
  // Until the user has loaded, the name is undefined and the support buttons stay hidden.
  const isSupport = useUser().data?.username?.toLowerCase() === CONFIG.supportUsername;
  const isDevelopment = window.location.hostname === 'localhost';
  // On small screens they would cover the page.
  if (isMobile || isTablet || !(isSupport || isDevelopment)) return null;
  return (
    <StyledOuterContainer>
      {isSupport && <SupportButtons />}
      {isDevelopment && <DeveloperButtons />}
    </StyledOuterContainer>
  );
}

const containerFor = (isOn: boolean) => (isOn ? StyledSelectedIconContainer : StyleIconContainer);

function SupportButtons() {
  const navigate = useNavigate();
  const editTheme = useEditThemeContext();
  // Without the provider, `editTheme` is undefined: the button then looks switched off and a click
  // does nothing.
  const Container = containerFor(editTheme?.mode === ModeType.edit);
  return (
    <>
      <Container>
        <StyledIcon icon={faPenToSquare} label="Edit elements" onClick={() => editTheme?.toggleMode()} />
      </Container>
      <Container>
        <StyledIcon icon={faPlug} label="Plugins" onClick={() => void navigate(routes.pluginManager)} />
      </Container>
    </>
  );
}

function DeveloperButtons() {
  const persistor = usePersistor();
  // The choice is kept in local storage, so it survives a reload. It is off until a developer
  // turns it on.
  const [isPersisting, setPersisting] = useLocalStorage(LocalStorageKey.persist, false);
  const Container = containerFor(isPersisting);
  // `isPersisting` is the value before the click: if it is true, the persistor pauses and false is
  // stored. Emptying the cache with the other button leaves this setting as it is.
  const toggle = () => {
    if (isPersisting) persistor?.pause();
    else persistor?.resume();
    setPersisting(!isPersisting);
  };
  return (
    <>
      <Container>
        <StyledIcon icon={faDatabase} label="Keep cache after reload" onClick={toggle} />
      </Container>
      <StyleIconContainer>
        <StyledIcon icon={faBroom} label="Empty the kept cache" onClick={() => void persistor?.purge()} />
      </StyleIconContainer>
    </>
  );
}
