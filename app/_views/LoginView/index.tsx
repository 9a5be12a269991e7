import { takeEndedSession } from 'app/_helpers/auth/storage';
import styled from 'app/theme/styled';
import { type ComponentType, lazy, useEffect } from 'react';
import { useLocation } from 'react-router';
import { LoginForm } from './forms/LoginForm';
import { LoginContextProvider } from './LoginContextProvider';
import { LoginRedirect } from './LoginRedirect';
import { isLoginRoute, type LoginRoute, loginRoutes } from './loginRoutes';
import { useLoginToast } from './useLoginToast';

const forms: Record<LoginRoute, ComponentType> = {
  [loginRoutes.login]: LoginForm,
  [loginRoutes.sendResetPasswordRequest]: lazy(() => import('./forms/SendResetPasswordRequestForm')),
  [loginRoutes.newPassword]: lazy(() => import('./forms/NewPasswordForm')),
  [loginRoutes.main]: lazy(() => import('./forms/MainForm')),
  [loginRoutes.about]: lazy(() => import('./forms/LoginAbout')),
  [loginRoutes.join]: lazy(() => import('./forms/JoinForm')),
  [loginRoutes.access]: lazy(() => import('./forms/AccessForm')),
  [loginRoutes.find]: lazy(() => import('./forms/FindAppForm')),
  [loginRoutes.claim]: lazy(() => import('./forms/ClaimAccountForm')),
};

/** All that somebody sees who isn't signed in, whatever the address. */
export default function LoginView() {
  const { pathname } = useLocation();
  const Form = isLoginRoute(pathname) ? forms[pathname] : LoginRedirect;
  const showToast = useLoginToast();
  useEffect(() => {
    // The phone's splash screen goes away on this.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
    if (takeEndedSession()) showToast('Your session is over. Please sign in again.');
  }, [showToast]);
  return (
    <StyledLoginView>
      <LoginContextProvider>
        <Form />
      </LoginContextProvider>
    </StyledLoginView>
  );
}

const StyledLoginView = styled.main`
  width: 100%;
  height: 100%;
  max-height: 100vh;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
