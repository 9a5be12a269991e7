/*
 * Asks the server to reset the password of a username and reads from the reply what kind of
 * account it is. Other failures than a remote account show the default error.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { makeDefaultError, Refusal, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

const DEFAULT_ERROR = makeDefaultError('requesting your reset password');

/** Requests an email with a link to reset the password, unless an external provider manages the password. */
export function useSendResetPasswordRequest() {
  const remoteAccount = useTranslate({ id: 'login_error_remote_password_reset' });
  const { run, loading, error } = useSessionCall(async ({ username }: { username: string }) => {
    const { exists } = await getRestClient().get<{ exists?: string }>('/login.json?', {
      reset_request: username,
    });
    // Anything but 'local' is refused, including a reply without `exists`, so a new account kind
    // counts as remote until it is added here.
    if (exists !== 'local') throw new Refusal(remoteAccount);
    return { success: true };
  }, DEFAULT_ERROR);
  return { sendResetPasswordRequest: run, loading, error };
}
