/*
 * Asks the server which auth type a username has, so that the login can choose between a password
 * and a provider. A failed request gives undefined, which callers must tell apart from 'local'.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { useSessionCall } from 'app/graphql/hooks/session/useSessionCall';

/** How a username signs in. */
export interface AuthServer {
  type: string;
  settings?: { webViewCapable?: boolean };
}

interface AuthTypeReply {
  auth_servers?: Partial<AuthServer>[];
}

export function useGetUsernameAuthType() {
  const { run, loading, error } = useSessionCall(async (username: string) => {
    const reply = await getRestClient().get<AuthTypeReply>('/auth_servers/1/login.json?usercheck=', {
      usercheck: username,
    });
    // Only the first server counts. An empty or missing list means 'local', which leads to the
    // password login.
    const { type = 'local', settings } = reply.auth_servers?.[0] ?? {};
    return { success: true, authServer: { type, settings } satisfies AuthServer };
  });
  const getUsernameAuthType = async (username: string) => {
    const result = await run(username);
    return result.success ? result.authServer : undefined;
  };
  return { getUsernameAuthType, loading, error };
}
