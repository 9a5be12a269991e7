/*
 * Posts the access form to the login plugin's URL through `useSessionCall`, which tracks loading
 * and errors. The reply's content isn't read: a request that resolves counts as sent, and one that
 * rejects shows the default error.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { CONFIG } from 'app/config';
import { makeDefaultError, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';

const DEFAULT_ERROR = makeDefaultError('requesting access');

interface AccessRequest {
  email: string;
  name: string;
  message: string;
}

/** Sends a message to the vendor's staff, who reply by email. */
export function useRequestAccess() {
  const { run, loading, error } = useSessionCall(async ({ email, name, message }: AccessRequest) => {
    await getRestClient().post(`${CONFIG.loginPluginUrl}/contact_us_app.json`, {
      email,
      name,
      helpWords: message,
    });
    return { success: true };
  }, DEFAULT_ERROR);
  return { requestAccess: run, loading, error };
}
