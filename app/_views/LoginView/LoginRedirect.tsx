/*
 * Sends people to the start page or straight to the sign-in form, depending on platform, stored
 * main domain and form version.
 */
import { getMainDomain, isGenericNativeApp } from 'app/_helpers/auth';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { isNative } from 'app/native/isNative';
import { Navigate } from 'react-router';

/** Redirects all other URLs to the first form of this app. */
export function LoginRedirect() {
  const { formAlternativeVersion } = useLoginContext();
  const hasChosenServer = isGenericNativeApp() && getMainDomain() !== '';
  // A generic phone app without a main domain gets the start page; once one is stored, it goes to
  // the sign-in form.
  const hasWelcome = isNative() && !hasChosenServer && formAlternativeVersion === null;
  return <Navigate replace to={hasWelcome ? loginRoutes.main : loginRoutes.login} />;
}
