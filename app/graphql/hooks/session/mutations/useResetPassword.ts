/*
 * Sends the new password with the emailed token and sorts the reply into an expired token, a
 * refused password or success. Both failure texts are translated while rendering, because hooks
 * can't be called inside the request.
 */
import { getRestClient } from 'app/_helpers/restClient';
import {
  makeDefaultError,
  Refusal,
  type SessionResult,
  useSessionCall,
} from 'app/graphql/hooks/session/useSessionCall';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

const DEFAULT_ERROR = makeDefaultError('resetting your password');

interface NewPassword {
  username: string;
  password: string;
  /** From the link in the email. */
  token: string | null;
}

export function useResetPassword() {
  const expiredToken = useTranslate({ id: 'expired_token' });
  const refusedPassword = useTranslate({ id: 'pass_error_reset' });
  const { run, loading, error } = useSessionCall(
    async ({ username, password, token }: NewPassword): Promise<SessionResult> => {
      const reply = await getRestClient().put<{ token_mismatch?: boolean; errors?: unknown }>(
        '/login.json?',
        {
          username,
          password,
          pw_token: token,
        },
      );
      // Returned, not thrown, so the hook's `error` stays null and only the caller's result has
      // the message. A refused password appears in both.
      if (reply.token_mismatch) return { success: false, error: new Error(expiredToken) };
      if (reply.errors) throw new Refusal(refusedPassword);
      return { success: true };
    },
    DEFAULT_ERROR,
  );
  return { resetPassword: run, loading, error };
}
