import { getRestClient } from 'app/_helpers/restClient';
import { CONFIG } from 'app/config';
import { makeDefaultError, Refusal, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';

const DEFAULT_ERROR = makeDefaultError('signing up');

/** The app that new members join in a browser. */
const DEFAULT_APP = 'com.taluvren.tal1';

export interface JoinArguments {
  email: string;
  password: string;
  confirmPassword: string;
}

interface JoinReply {
  new_user_info?: { session_key?: string; shared_key?: string };
  error?: string;
}

/** Creates an account. Keys in the response only confirm that it exists; the member signs in after this. */
export function useJoin() {
  const { run, loading, error } = useSessionCall(
    async ({ email, password, confirmPassword }: JoinArguments) => {
      const reply = await getRestClient().post<JoinReply>(
        `${CONFIG.loginPluginUrl}/public_user_create.json`,
        {
          email,
          pw1: password,
          pw2: confirmPassword,
          appName: window.hybridShell?.buildInfo?.packageId ?? DEFAULT_APP,
        },
      );
      if (!reply.new_user_info?.session_key || !reply.new_user_info.shared_key) {
        throw reply.error ? new Refusal(reply.error) : DEFAULT_ERROR;
      }
      return { success: true };
    },
    DEFAULT_ERROR,
  );
  return { join: run, loading, error };
}
