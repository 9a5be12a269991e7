import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { clearAllAuthCookies, setCookie, setMainDomain } from 'app/_helpers/auth';
import { announceSessionChange } from 'app/_helpers/auth/sessionChange';
import { getRestClient } from 'app/_helpers/restClient';
import { zelto } from 'app/_helpers/zelto';
import { getClient } from 'app/graphql/client';
import { type SettingsResponse, toLoadedSettings } from 'app/graphql/hooks/settings/loadedSettings';
import { StandaloneProviders } from 'app/Root/StandaloneProviders';
import { print } from 'graphql';
import { createClient as createSocket } from 'graphql-ws';
import type { ReactNode } from 'react';
import { MemoryRouter } from 'react-router';
import { test as base, inject } from 'vitest';
import { cleanup, renderHook } from 'vitest-browser-react';

const SAMPLE_PASSWORD = 'welcome aboard';

interface Session {
  session_key: string;
  shared_key: string;
}

/**
 * Gives each test its own organization on a real platform. `signIn` signs a member in on the page, with the app's
 * client and providers. `colleague` is a member on another device.
 */
export const test = base.extend<{ organisation: Organisation }>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures that are needed from this pattern
  organisation: async ({}, use) => {
    const organisationUrl = await (await fetch(inject('organisations'))).text();
    await use({
      organisationUrl,
      signIn: (username) => signIn(organisationUrl, username),
      colleague: (username) => colleague(organisationUrl, username),
    });
    // Unmounts first: components that are still on the page would send requests without a session.
    await cleanup();
    clearAllAuthCookies();
    announceSessionChange();
  },
});

export interface Organisation {
  organisationUrl: string;
  signIn: (username: string) => ReturnType<typeof signIn>;
  colleague: (username: string) => ReturnType<typeof colleague>;
}

async function startSession(organisationUrl: string, username: string) {
  const response = await fetch(`${organisationUrl}/login.json`, {
    method: 'POST',
    body: JSON.stringify({ username, password: SAMPLE_PASSWORD }),
  });
  const { auth_info } = (await response.json()) as { auth_info?: Session };
  if (!auth_info) throw new Error(`${username} can't sign in`);
  return auth_info;
}

async function signIn(organisationUrl: string, username: string) {
  await setMainDomain(organisationUrl);
  const { session_key, shared_key } = await startSession(organisationUrl, username);
  setCookie('session_key', session_key);
  setCookie('shared_key', shared_key);
  const response = await getRestClient().get<SettingsResponse>('/app_settings.json');
  zelto().appSettings = response.app_settings;
  const settings = toLoadedSettings(response);
  const { client, persistor } = await getClient(settings.app);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <MemoryRouter>
      <StandaloneProviders settings={settings} client={client} persistor={persistor}>
        {children}
      </StandaloneProviders>
    </MemoryRouter>
  );
  return {
    client,
    /** For `render` of a component. */
    wrapper,
    /** Renders a hook. `current` has its latest result. */
    use: async <Answer,>(hook: () => Answer) => (await renderHook(hook, { wrapper })).result,
  };
}

async function colleague(organisationUrl: string, username: string) {
  const { session_key, shared_key } = await startSession(organisationUrl, username);
  const headers = { 'x-zelto-session-key': session_key, 'x-zelto-shared-key': shared_key };
  return {
    /** Opens the app on that device. Returns a function that closes it. */
    open: () => {
      const url = `${organisationUrl.replace('http', 'ws')}/graphql`;
      const socket = createSocket({ url, lazy: false, connectionParams: headers });
      return () => void socket.dispose();
    },

    /** Sends an operation from that device. Throws if the server rejects it. */
    run: async <Data, Variables extends OperationVariables>(
      document: TypedDocumentNode<Data, Variables>,
      variables: Variables,
    ) => {
      const response = await fetch(`${organisationUrl}/graphql/graphql`, {
        method: 'POST',
        headers,
        body: JSON.stringify({ query: print(document), variables }),
      });
      const { data, errors } = (await response.json()) as { data: Data; errors?: { message: string }[] };
      if (errors) throw new Error(errors[0]?.message);
      return data;
    },
  };
}

export type Colleague = Awaited<ReturnType<typeof colleague>>;
