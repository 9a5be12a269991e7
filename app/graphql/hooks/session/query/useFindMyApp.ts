/*
 * Looks up a member's apps and keeps the last list found in `data`. A failed search leaves the
 * earlier list in place.
 */
import { getRestClient } from 'app/_helpers/restClient';
import { CONFIG } from 'app/config';
import { makeDefaultError, useSessionCall } from 'app/graphql/hooks/session/useSessionCall';
import { useState } from 'react';

export interface FoundApp {
  id: string | number;
  app_name?: string;
  domain_name?: string;
}

const DEFAULT_ERROR_MESSAGE = makeDefaultError('finding your App').message;

/** Asks the vendor's login server which apps have this member. */
export function useFindMyApp() {
  const [data, setData] = useState<FoundApp[] | null>(null);
  const { run, loading, error } = useSessionCall(async ({ username }: { username: string }) => {
    const { sites = [] } = await getRestClient().get<{ sites?: Partial<FoundApp>[] }>(
      `${CONFIG.loginPluginUrl}/login_router.json?extension_find_apps=1`,
      { input: username },
    );
    // The index is only a fallback, since the spread comes later: a third site without an id gets
    // 2, while one with an id keeps its own.
    const foundDomains = sites.map((site, index): FoundApp => ({ id: index, ...site }));
    setData(foundDomains);
    return { success: true, foundDomains };
  });
  const findMyApp = async (member: { username: string }) => {
    const result = await run(member);
    // Callers get the general message. The hook's `error` still holds the request's own, as no
    // default error was passed.
    return result.success ? result : { success: false, error: { message: DEFAULT_ERROR_MESSAGE } };
  };
  return { findMyApp, loading, error, data };
}
