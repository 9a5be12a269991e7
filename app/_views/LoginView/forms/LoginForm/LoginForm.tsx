/*
 * Chooses between the default sign-in form and an alternative version, and runs the sign-in for
 * the default one. An alternative form gets no props and brings its own requests.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { LoginFormVersion, type LoginResult, useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { useLoginWithAuthTypeCheck } from 'app/graphql/hooks/session/mutations/useLoginWithAuthTypeCheck';
import type { ComponentType, SubmitEvent } from 'react';
import { useSearchParams } from 'react-router';
import { DefaultLoginForm } from './DefaultLoginForm';

export interface LoginFormProps {
  onSubmit: (event: SubmitEvent<HTMLFormElement>) => void;
  error: { message: string } | null;
  loading: boolean;
  loginResponse: LoginResult | null;
}

/**
 * The Record type demands an entry for every version, so a new enum member without a form fails
 * type checking. The dynamic import keeps the form out of the main bundle.
 */
const loginFormMap: Record<LoginFormVersion, ComponentType> = {
  [LoginFormVersion.pelna]: preloadable(() => import('./PelnaLoginForm')),
};

/** The sign-in form of this app, which may be an alternative version. */
export function LoginForm() {
  const { username, formAlternativeVersion, isEntering } = useLoginContext();
  const { loginWithAuthTypeCheck, loading, error, response } = useLoginWithAuthTypeCheck();
  const [search] = useSearchParams();

  // Comes after all hooks, so their order is the same in both cases. Any non-empty parameter value
  // selects the default form.
  if (formAlternativeVersion && !search.get('ignoreAlternateVersion')) {
    const AlternativeForm = loginFormMap[formAlternativeVersion];
    return <AlternativeForm />;
  }

  const onSubmit = (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // Null if the password field isn't rendered, and an empty string if it is shown but left
    // blank.
    const password = new FormData(event.currentTarget).get('password') as string | null;
    void loginWithAuthTypeCheck({ username, password });
  };
  return (
    <DefaultLoginForm
      onSubmit={onSubmit}
      error={error}
      loading={loading || isEntering}
      loginResponse={response}
    />
  );
}
