import { GlobalError } from 'app/_components/elements/Error/GlobalError';
import { Loader } from 'app/_components/elements/NewLoader';
import { CONFIG } from 'app/config';
import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { takeRedirect } from './takeRedirect';

/** Shows the signed-in screens once the member is known, unless a sign-on for another page is to be ended there. */
export const AuthenticatedWrapper = memo(function AuthenticatedWrapper({
  children,
}: {
  children: ReactNode;
}) {
  const { loading, error, data } = useUser();
  // No screen is drawn before these are here either; asked for only then, they would keep the member waiting.
  useMainPanePlugin();
  useShowHideSetting({ name: 'nav-header' });
  const [redirect, setRedirect] = useState('');

  useEffect(() => {
    const address = takeRedirect();
    if (!address) return;
    setRedirect(address);
    window.location.href = address;
  }, []);

  if (redirect) return <Loader text="Redirecting..." size={60} />;
  if (loading) return <Loader />;
  if (error) {
    const message = `${error.message} user settings. Please contact ${CONFIG.supportEmail}.`;
    return <GlobalError showIcon showReloadButton message={message} stack={error.stack} />;
  }
  return data ? children : null;
});
