import { getRestClient } from 'app/_helpers/restClient';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { makeDefaultError, Refusal, useSessionCall } from '../useSessionCall';

const DEFAULT_ERROR = makeDefaultError('requesting your reset password');

/** Has a link to a new password sent, unless an outside provider keeps the member's password. */
export function useSendResetPasswordRequest() {
  const remoteAccount = useTranslate({ id: 'login_error_remote_password_reset' });
  const { run, loading, error } = useSessionCall(async ({ username }: { username: string }) => {
    const { exists } = await getRestClient().get<{ exists?: string }>('/login.json?', {
      reset_request: username,
    });
    if (exists !== 'local') throw new Refusal(remoteAccount);
    return { success: true };
  }, DEFAULT_ERROR);
  return { sendResetPasswordRequest: run, loading, error };
}
