import { GlobalError } from 'app/_components/elements/Error/GlobalError';
import { Loader } from 'app/_components/elements/NewLoader';
import { CONFIG } from 'app/config';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { memo, type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { takeRedirect } from './takeRedirect';
import { useStartupQueries } from './useStartupQueries';

/**
 * Renders the signed-in screens once the member has loaded, unless a single sign-on for another page has to finish
 * first.
 */
export const AuthenticatedWrapper = memo(function AuthenticatedWrapper({
  children,
}: {
  children: ReactNode;
}) {
  const { loading, error, data } = useUser();
  const mustWait = useStartupQueries();
  const [redirect, setRedirect] = useState('');

  useEffect(() => {
    const url = takeRedirect();
    if (!url) return;
    setRedirect(url);
    window.location.href = url;
  }, []);

  // Deferred, so that React renders in slices and the page stays responsive.
  const isReady = useDeferredValue(Boolean(data) && !mustWait, false);

  if (redirect) return <Loader text="Redirecting..." size={60} />;
  if (loading || (data && !isReady)) return <Loader />;
  if (error) {
    const message = `${error.message} If this keeps happening, contact ${CONFIG.supportEmail}.`;
    return <GlobalError showIcon showReloadButton message={message} stack={error.stack} />;
  }
  return data ? children : null;
});
