import { Error } from 'app/_components/elements/Error';
import { ReloadButton } from 'app/_components/elements/Error/ReloadButton';
import { Loader } from 'app/_components/elements/NewLoader';
import { ModalType, useModal } from 'app/_components/Modals';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { useLogout } from 'app/graphql/hooks/session/mutations/useLogout';
import styled from 'app/theme/styled';
import { useEffect, useEffectEvent, useState } from 'react';
import { UserConfirmation } from './RouteLeavingGuard';

/** Continues if the identity provider's sign-out page never loads. */
const PROVIDER_TIMEOUT = 10_000;

/** The page that ends a session. All ways to sign out lead here. */
export default function Logout() {
  const { logoutUrl, setLogoutUrl, setLoggedIn, error } = useLogout();
  const [shouldSignOutSSO, setShouldSignOutSSO] = useState(false);
  const { openModal, closeAllModals } = useModal();
  // Until the session has ended, Back would open the app for whoever comes next. In an iframe, it leaves the page around.
  useCloseOnBack(() => undefined, window.top === window);

  // Dialogs are outside the app shell, and would stay open over the sign-in page.
  useEffect(() => closeAllModals(), [closeAllModals]);

  const askAboutProvider = useEffectEvent(() =>
    openModal(
      ModalType.confirmAction,
      { permanent: true },
      {
        message: 'Do you want to sign out off your Authentication Provider ?',
        confirmButtonText: 'Sign out Authenticator',
        confirmAction: () => setShouldSignOutSSO(true),
        cancelButtonText: 'No, just this application',
        cancelAction: () => {
          setLogoutUrl('');
          setLoggedIn(false);
        },
      },
    ),
  );
  useEffect(() => {
    if (logoutUrl) askAboutProvider();
  }, [logoutUrl]);

  const leave = useEffectEvent(() => setLoggedIn(false));
  useEffect(() => {
    if (!shouldSignOutSSO) return;
    const timer = window.setTimeout(leave, PROVIDER_TIMEOUT);
    return () => window.clearTimeout(timer);
  }, [shouldSignOutSSO]);

  return (
    <StyledContainer>
      <UserConfirmation />
      {error ? (
        <div>
          <Error error={error} />
          <ReloadButton />
        </div>
      ) : (
        <Loader size={40} isRelative text="Signing out..." />
      )}
      {logoutUrl && shouldSignOutSSO && (
        <StyledIframe title="Sign-out of the provider" src={logoutUrl} onLoad={() => setLoggedIn(false)} />
      )}
    </StyledContainer>
  );
}

const StyledContainer = styled.main`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 100%;
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const StyledIframe = styled.iframe`
  width: 0;
  height: 0;
  border: none;
`;
