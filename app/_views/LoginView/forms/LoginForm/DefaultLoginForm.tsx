/*
 * Renders the username and password form, but leaves the submission and its state to LoginForm.
 * The response and error also go to FormContainer, which handles the outcome of the sign-in.
 */
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { FormContainer } from 'app/_views/LoginView/forms/FormContainer';
import { FormError } from 'app/_views/LoginView/forms/FormError';
import { Field, SubmitButton, UsernameField } from 'app/_views/LoginView/forms/fields';
import { Link } from 'app/_views/LoginView/forms/Link';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import type { LoginFormProps } from './LoginForm';

/** Signs in with a username and password. An app can hide the password until the server asks for it. */
export function DefaultLoginForm({ onSubmit, error, loading, loginResponse }: LoginFormProps) {
  const { hide_password_field } = useAppSettings();
  const passwordRequest = useTranslate({ id: 'enter_password' });
  // Compares translated text, so the server's message has to equal the enter_password phrase
  // exactly. With hide_password_field set, the field is missing at first, appears after that error
  // and goes away again once the error changes. It isn't required, because a first attempt without
  // a password is what prompts the server to ask.
  const showPassword = !hide_password_field || error?.message === passwordRequest;
  return (
    <FormContainer loginResponse={loginResponse} error={error}>
      <form onSubmit={onSubmit}>
        <UsernameField name="username" phrase="login_msg_email_or_usr" />
        {showPassword && <Field required={false} type="password" name="password" phrase="login_password" />}
        <SubmitButton phrase="log_in" loading={loading} />
        <FormError error={error} />
      </form>
      <Link to={loginRoutes.sendResetPasswordRequest}>
        <Translate id="login_no_access" />
      </Link>
      {isNative() && (
        <Link to={loginRoutes.main}>
          <Translate id="back_arrows" />
        </Link>
      )}
    </FormContainer>
  );
}
