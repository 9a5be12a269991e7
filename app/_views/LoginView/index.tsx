/*
 * Picks a login form by the current path and renders it inside the shared login context. Paths
 * that are not login routes get LoginRedirect instead. On mount it also signals that the app is
 * ready and tells the member if an earlier session has ended.
 */
import { takeEndedSession } from 'app/_helpers/auth/storage';
import { preloadable } from 'app/_helpers/preloadable';
import { isLoginRoute, type LoginRoute, loginRoutes } from 'app/_helpers/router/loginRoutes';
import { preloadSignedInParts } from 'app/Root/signedInParts';
import styled from 'app/theme/styled';
import { type ComponentType, useEffect } from 'react';
import { useLocation } from 'react-router';
import { ClaimAccountForm } from './forms/ClaimAccountForm';
import { FindAppForm } from './forms/FindAppForm';
import { JoinForm } from './forms/JoinForm';
import { LoginForm } from './forms/LoginForm';
import { MainForm } from './forms/MainForm';
import { NewPasswordForm } from './forms/NewPasswordForm';
import { SendResetPasswordRequestForm } from './forms/SendResetPasswordRequestForm';
import { LoginContextProvider } from './LoginContextProvider';
import { LoginRedirect } from './LoginRedirect';
import { useLoginToast } from './useLoginToast';

/** Forms with rich text are loaded on demand. */
const forms: Record<LoginRoute, ComponentType> = {
  [loginRoutes.login]: LoginForm,
  [loginRoutes.sendResetPasswordRequest]: SendResetPasswordRequestForm,
  [loginRoutes.newPassword]: NewPasswordForm,
  [loginRoutes.main]: MainForm,
  [loginRoutes.about]: preloadable(() => import('./forms/LoginAbout')),
  [loginRoutes.join]: JoinForm,
  [loginRoutes.access]: preloadable(() => import('./forms/AccessForm')),
  [loginRoutes.find]: FindAppForm,
  [loginRoutes.claim]: ClaimAccountForm,
};

/** The only view for members who aren't signed in, whatever the URL. */
export default function LoginView() {
  // The view follows the router, so a navigation between login routes swaps the form without
  // remounting the provider around it.
  const { pathname } = useLocation();
  // The check also narrows pathname to LoginRoute, the key type of forms. Because forms is a
  // Record over LoginRoute, a new route without a form fails type checking.
  const Form = isLoginRoute(pathname) ? forms[pathname] : LoginRedirect;
  const showToast = useLoginToast();
  // showToast is memoized, so this does not run again on ordinary renders. An unstable function
  // here would dispatch the event repeatedly.
  useEffect(() => {
    // Tells the phone app to hide its splash screen.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
    if (takeEndedSession()) showToast('Your session has ended. Please sign in again.');
  }, [showToast]);
  // The provider sits above the form, so the username survives a change of form. Input events
  // bubble up from the fields, so one handler covers whichever form is shown.
  return (
    // Preloads the app while the member types.
    <StyledLoginView onInput={preloadSignedInParts}>
      <LoginContextProvider>
        <Form />
      </LoginContextProvider>
    </StyledLoginView>
  );
}

/**
 * Scrolls within itself when a form is taller than the window.
 */
const StyledLoginView = styled.main`
  width: 100%;
  height: 100%;
  max-height: 100vh;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
