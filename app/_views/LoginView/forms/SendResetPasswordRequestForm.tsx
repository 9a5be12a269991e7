/*
 * Asks the server to send a password reset for the username held in the login context. Submitting
 * leads either to the organization's own reset page, where no request is made, or to the request
 * itself. Success flips isSent, which removes the form and swaps both phrases while the view stays
 * open. A failed request leads back to the login form.
 */
import { ToastVariant } from 'app/_components/ToastNotifications';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useLoginToast } from 'app/_views/LoginView/useLoginToast';
import { useSendResetPasswordRequest } from 'app/graphql/hooks/session';
import { useLoginContext } from 'app/graphql/hooks/session/LoginContext';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { type SubmitEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { FormContainer } from './FormContainer';
import { FormDescription } from './FormDescription';
import { SubmitButton, UsernameField } from './fields';
import { Link } from './Link';

export function SendResetPasswordRequestForm() {
  // UsernameField writes to this same context value, so onSubmit needs no form data.
  const { username } = useLoginContext();
  const { password_reset_override } = useAppSettings();
  const { sendResetPasswordRequest, loading } = useSendResetPasswordRequest();
  const [isSent, setSent] = useState(false);
  const showToast = useLoginToast();
  const navigate = useNavigate();

  const onSubmit = async (event: SubmitEvent) => {
    // Has to run before the first await, or the browser would submit the form itself and reload
    // the page.
    event.preventDefault();
    // Some organizations have their own page to reset passwords.
    if (password_reset_override) return openExternalLink(password_reset_override);
    const result = await sendResetPasswordRequest({ username });
    // Returns early, since the navigation below is meant for failures.
    if (result.success) return setSent(true);
    // The toast outlives this form, so the message stays readable after the navigation. A failure
    // without an error navigates silently.
    if (result.error) showToast(result.error.message, ToastVariant.error);
    void navigate(loginRoutes.login);
  };

  return (
    <FormContainer>
      <FormDescription>
        <Translate id={isSent ? 'password_reset_complete' : 'enter_email_reset'} />
      </FormDescription>
      {!isSent && (
        <form onSubmit={(event) => void onSubmit(event)}>
          <UsernameField name="username" phrase="login_msg_email_or_usr" />
          <SubmitButton phrase="login_send_pw_reset" loading={loading} />
        </form>
      )}
      <Link to={loginRoutes.login}>
        <Translate id={isSent ? 'return_to_login' : 'back_arrows'} />
      </Link>
    </FormContainer>
  );
}
