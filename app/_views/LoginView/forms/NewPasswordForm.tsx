/*
 * Sets a new password with the token from the address, then signs in with that password and opens
 * the app. The steps run strictly in sequence, and each failure ends the submission with a message
 * in the form.
 */
import { useLoginWithAuthTypeCheck, useResetPassword } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { type SubmitEvent, useState } from 'react';
import { useSearchParams } from 'react-router';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { Field, SubmitButton, UsernameField } from './fields';
import { readFields } from './readFields';

/** Opened by the link in a password reset email. */
export function NewPasswordForm() {
  const { username, enterApp, isEntering } = useLoginContext();
  const reset = useResetPassword();
  const login = useLoginWithAuthTypeCheck();
  const [search] = useSearchParams();
  const [ownError, setOwnError] = useState<{ message: string } | null>(null);
  // Covers the reset, the login and the opening of the app, which follow one another.
  const isBusy = reset.loading || login.loading || isEntering;

  const onSubmit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // An old message would hide a later login error, because ownError is shown first.
    setOwnError(null);
    const { password, confirmPassword } = readFields(event, 'password', 'confirmPassword');
    // Stops before any request, so a typing mistake doesn't reach the server.
    if (password !== confirmPassword) return setOwnError({ message: 'Password Mismatch' });
    // The token is null if the address has no such parameter.
    const result = await reset.resetPassword({ username, password, token: search.get('token') });
    if (!result.success) return setOwnError(result.error ?? null);
    // Runs only after the reset has succeeded. If the login fails, the password is already changed
    // and login.error is shown.
    if ((await login.loginWithAuthTypeCheck({ username, password })).success) enterApp('/');
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <UsernameField name="email" phrase="email" />
        <Field type="password" name="password" phrase="login_password" />
        <Field type="password" name="confirmPassword" phrase="login_confirm_password" />
        <SubmitButton phrase="submit" loading={isBusy} />
        <FormError error={ownError ?? login.error} />
      </form>
    </FormContainer>
  );
}
